namespace Drellix.Game.App.Signals;

/// <summary>The tabs of the home screen, from left to right.</summary>
public enum NavigateBtnEnum { Shop, Base, Home, Garage, Event, None }
