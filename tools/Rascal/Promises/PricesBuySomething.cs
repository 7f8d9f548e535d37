/*
 * Each question takes a snapshot at home and compares it with that of the question before. A
 * snapshot holds the scene, the amounts by name, and the rest of the record as text. Only if scene
 * and text are the same can a loss of amounts be a price for nothing.
 */
using System.Text.Json.Nodes;

namespace Drellix.Rascal.Promises;

/// <summary>Outside battles, whatever makes the player poorer also changes something else that he has.</summary>
sealed class PricesBuySomething : APromise
{
    /// <summary>Parts of the record that also change by themselves, or only because something was spent.</summary>
    static readonly string[] _asides = ["Resource", "TasksData", "Time", "Tutorial"];

    /// <summary>Pays for a roll of a drone's options, which may bring the same again.</summary>
    const string Stake = nameof(ResourceData.OptionChangePart);

    (string Scene, string Things, Dictionary<string, double> Amounts)? _before;

    public override void Begin(Career career) => _before = null;

    public override string? Ask(Career career)
    {
        var device = career.Device;
        var before = _before;
        _before = device.IsAtHome ? Look(device) : null;
        // The new snapshot is already stored here, so each comparison spans just one step. Away
        // from home it is null, and the first look after that compares nothing.
        if (before is not var (scene, things, amounts) || _before is not { } now || scene != now.Scene || things != now.Things) return null;
        // A name that is in only one snapshot counts as zero in the other.
        var changes = now.Amounts.Keys.Union(amounts.Keys)
            .Select(name => (Name: name, Change: now.Amounts.GetValueOrDefault(name) - amounts.GetValueOrDefault(name)))
            .Where(static each => each.Change > 0 || (each.Change < 0 && each.Name != Stake)).ToArray();
        // One gain is enough to excuse all losses: 500 to 400 alone is reported, but not if
        // another amount rises from 10 to 11.
        return changes.Length > 0 && Array.TrueForAll(changes, static each => each.Change < 0)
            ? $"paid for nothing: {string.Join(", ", changes.Select(static each => $"{each.Name} {each.Change}"))}"
            : null;
    }

    static (string Scene, string Things, Dictionary<string, double> Amounts) Look(Device device)
    {
        // Parsed from text, so that removing parts leaves the live record alone. The amounts must
        // be counted before "Resource" is removed.
        var data = (JsonObject)JsonNode.Parse(Json.Write(device.Get<UserRecord>().Data))!;
        var amounts = new Dictionary<string, double>();
        Count("", data["Resource"]!);
        foreach (string part in _asides) data.Remove(part);
        return (device.Scene, data.ToJsonString() + Json.Write(device.Get<BasementRecord>()), amounts);

        // Nested amounts get the path of their names, joined by spaces; what is no number is
        // skipped.
        void Count(string name, JsonNode node)
        {
            if (node is JsonObject parts)
            {
                foreach (var (part, value) in parts)
                    if (value is not null) Count($"{name} {part}", value);
            }
            else if (node is JsonValue value && value.TryGetValue(out double amount)) amounts[name.Trim()] = amount;
        }
    }
}
