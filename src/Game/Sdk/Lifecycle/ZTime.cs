using System.Globalization;

namespace Drellix.Game.Sdk;

/// <summary>The device's own clock, for what is told about the player. Rules ask <see cref="TimeUpdater"/>.</summary>
public sealed class ZTime(TimeProvider? source = null)
{
    readonly TimeProvider _source = source ?? TimeProvider.System;

    public long CurrentTimeMillis => _source.GetUtcNow().ToUnixTimeMilliseconds();

    public long CurrentTimeSec => _source.GetUtcNow().ToUnixTimeSeconds();

    public DateTime Now => _source.GetLocalNow().DateTime;

    public static string DateToString(DateTime date) => date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
