namespace Drellix.Game.UI.Shop;

/// <summary>A day of the attendance pack.</summary>
public enum AttendanceRewardState { Missed, Received, CanReceive, Available }

/// <summary>A day of the month's calendar.</summary>
public enum LoginRewardState { Received, CanReceive, Available }
