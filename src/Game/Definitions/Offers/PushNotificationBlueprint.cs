namespace Drellix.Game.Definitions.Offers;

/// <summary>Texts of local notifications.</summary>
[BlueprintReader("PushNotification")]
public sealed class PushNotificationBlueprint : GenericBlueprintByRow<string, PushNotificationRecord>
{
    /// <summary>The id at a position; the first one for a position outside the table.</summary>
    public string GetIDAt(int index) => GetNotificationRecord(index).ID;

    public PushNotificationRecord GetNotificationRecord(int index) => GetAt(index >= 0 && index < Count ? index : 0).Value;

    public string GetRandomID() => GetIDAt(World.Current.Random.Range(0, Count));

    /// <summary>Both texts are empty for an id that does not exist.</summary>
    public void GetLocalizeNotificationContent(string? id, out string title, out string body)
    {
        (title, body) = ("", "");
        if (id is not null && TryGetValue(id, out var record))
            (title, body) = (LocalizationManager.GetTranslation(record.Title), LocalizationManager.GetTranslation(record.Text));
    }
}

public sealed class PushNotificationRecord
{
    public string ID { get; init; }
    [Term]
    public string Title { get; init; }
    [Term]
    public string Text { get; init; }
}
