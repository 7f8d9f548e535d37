namespace Drellix.Game.Sdk;

/// <summary>A notice for somebody who stays away.</summary>
/// <param name="Day">Days after he has left.</param>
/// <param name="Text">Row of the table "PushNotification".</param>
public sealed record NotificationDefinition(int Day, string Text);
