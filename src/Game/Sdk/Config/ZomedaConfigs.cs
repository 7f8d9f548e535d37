/*
 * Fetches remote values for this player and writes them by reflection into the public fields of
 * the config object that the game reads. Fetch first applies the answer stored in ZData, then
 * posts what Describe tells, and applies and stores the new answer. Describe sends back the
 * running test that Apply has set, so the stored answer must be applied before the request is
 * built.
 */
using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Drellix.Game.Sdk;

/// <summary>Asks once a run for the values that hold for this player. Without an answer those of the last one hold.</summary>
public sealed class ZomedaConfigs(SdkSettings settings, GameSettings options, SdkPost post, ZData data, PlayConsent consent, Container container)
{
    /// <summary>The last values that came.</summary>
    public const string StoreKey = "ZOMEDA_CONFIG";

    const string Page = "/gateway/abtestingservice/rmconfigs/getRemoteConfigsByFilters";

    /// <summary>
    /// Bounds the whole exchange; ZomedaMain awaits Fetch before it begins sending, so its queued
    /// work can wait this long.
    /// </summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(100);

    /// <summary>
    /// Taken once at construction: Apply changes this object in place, so readers must get the same
    /// one to see the values.
    /// </summary>
    readonly ZomedaConfig[] _configs = [DrellixConfig.RemoteConfig];

    /// <summary>Of this run's request.</summary>
    public ExecState UpdateFromNet { get; private set; }

    public string RunningAbTesting { get; private set; } = "";

    /// <summary>The values that belong to the running test.</summary>
    public IReadOnlyList<ConfigObject> TestingConfigs { get; private set; } = [];

    public async Task Fetch()
    {
        // Ends before the stored answer is applied, so the fields stay as they are.
        if (settings.Config is not { } address || !options.SharesPlay)
        {
            UpdateFromNet = ExecState.Failed;
            return;
        }
        UpdateFromNet = ExecState.Processing;
        Guard.Run(() => Apply(data.GetOrDefault(StoreKey, new ReceiveConfig())));
        try
        {
            string answer = await post.Send(new Uri(address + Page), Json.Write(Describe()), _patience, ("Game-Id", ZDeviceInfo.GameId));
            var received = Json.Read<ReceiveConfig>(answer);
            // Applied before it is saved, so an answer on which Apply throws is not kept for later
            // runs.
            Apply(received);
            data.Save(StoreKey, received);
            UpdateFromNet = ExecState.Succeed;
        }
        catch (Exception error)
        {
            UpdateFromNet = ExecState.Failed;
            Log.Warning($"The values of this day did not come, so the last ones hold: {error.Message}");
        }
    }

    /// <summary>Takes over what fits a field of the same name; the rest is left as it is.</summary>
    void Apply(ReceiveConfig received)
    {
        // An answer without configs changes no field, but still replaces the test's name and
        // empties its list.
        var values = received.Configs ?? [];
        foreach (var config in _configs)
            foreach (var value in values)
            {
                // Names match by exact case, and when one comes twice the later value that
                // converts wins.
                var field = config.GetType().GetField(value.Name, BindingFlags.Instance | BindingFlags.Public);
                if (field is not null && TryConvert(value.Value, field.FieldType) is { } converted) field.SetValue(config, converted);
            }
        RunningAbTesting = received.RunningAbTesting ?? "";
        TestingConfigs = [.. values.Where(value => value.AbTesting).Select(value => new ConfigObject { Name = value.Name, Value = value.Value })];
    }

    /// <summary>
    /// Gives null for what does not fit: for an int field 2.5 rounds to 2, while 3000000000
    /// overflows and is left out.
    /// </summary>
    static object? TryConvert(JsonElement value, Type type)
    {
        try
        {
            object plain = value.ValueKind switch
            {
                JsonValueKind.Number => value.GetDouble(),
                JsonValueKind.True or JsonValueKind.False => value.GetBoolean(),
                _ => value.ToString(),
            };
            object converted = Convert.ChangeType(plain, type, CultureInfo.InvariantCulture);
            // A number such as 1e39 becomes infinity as a float without throwing, so it is refused
            // here.
            return converted is float number && !float.IsFinite(number) ? null : converted;
        }
        catch (Exception error) when (error is FormatException or InvalidCastException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>
    /// While the player's consent is awaited, the counts stay 0 and no device name is sent.
    /// </summary>
    SendConfig Describe()
    {
        var platform = new ConfigObject { Name = "platform", Value = ZDeviceInfo.Platform };
        var version = new ConfigObject { Name = "appversion", Value = ZDeviceInfo.AppVersion };
        // Who has not answered yet whether anything may be told gets the values of everybody.
        if (consent.IsAwaited) return new SendConfig { Properties = [platform, version] };
        // The player's numbers name the running test, so they need these values first.
        var player = container.Resolve<PlayerParams>();
        int videos = player.InterstitialAdCount + player.RewardAdCount;
        return new SendConfig
        {
            NumberOfVideo = videos,
            Level = player.MaxPassedLevel,
            CreatedDate = container.Resolve<ZDeviceInfo>().FirstLogInMillis / 1000,
            RunningAbTesting = RunningAbTesting,
            Properties =
            [
                new() { Name = "deviceName", Value = ZDeviceInfo.DeviceName },
                new() { Name = "numberOfVideos", Value = $"{videos}" },
                platform,
                version,
                new() { Name = "level", Value = $"{player.MaxPassedLevel}" },
            ],
            AbTestingConfigs = TestingConfigs,
        };
    }
}
