using System.Reflection;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Net;

/// <summary>
/// Calls every operation of the managers that takes plain values. A change that nobody counts would be lost to an older copy
/// on the server.
/// </summary>
public sealed class RecordChangeTests
{
    /// <summary>Values that come from the server itself, and steps of changes that are counted as a whole.</summary>
    static readonly string[] _uncounted =
    [
        "CacheEndMissionTime", "SetBindThirdParty", "SetCompleteTutorial", "SetAvatarURL", "SetConstrainToVehicleAtSlot", "OnResetMission",
        "HardReset", "HardResetData", "HardResetInventory", "HardResetMission", "ForceNewSequence",
    ];

    [Fact]
    public void Every_change_of_a_record_is_counted()
    {
        var forgotten = new SortedSet<string>();
        int changes = 0;
        foreach (var manager in new[] { typeof(UserRecordManager), typeof(BasementRecordManager) })
            foreach (var operation in manager.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                for (int value = 1; value <= 2; value++)
                {
                    if (operation.Name is "Initialize" or "Dispose" || !TryMakeArguments(operation, value, out var arguments)) continue;
                    using var run = new PlayerRun(before: record => Enrich(record.Data.Resource));
                    string Records() => Json.Write(run.Record) + Json.Write(run.World.Project.Resolve<BasementRecord>());
                    string before = Records();
                    long number = run.Record.Other.Sequence;
                    try
                    {
                        operation.Invoke(run.World.Project.Resolve(manager), arguments);
                    }
                    catch (TargetInvocationException)
                    {
                        // Values that no caller would pass.
                        continue;
                    }
                    // Some changes are collected for a frame.
                    run.World.Loop.Frames(1);
                    bool isCounted = run.Sent.Count > 0 || run.Record.Other.Sequence != number;
                    run.Record.Other.Sequence = number;
                    if (Records() == before) continue;
                    changes++;
                    if (!isCounted && !_uncounted.Contains(operation.Name)) forgotten.Add(operation.Name);
                }
        Assert.Empty(forgotten);
        Assert.True(changes > 50, $"Only {changes} calls changed anything.");
    }

    /// <summary>Something of everything, so that it can be spent.</summary>
    static void Enrich(ResourceData resources)
    {
        foreach (var member in typeof(ResourceData).GetProperties())
        {
            if (member.PropertyType == typeof(int)) member.SetValue(resources, 50);
            else if (member.GetValue(resources) is Dictionary<int, int> counts) counts[1] = counts[2] = 5;
        }
    }

    static bool TryMakeArguments(MethodInfo operation, int value, out object?[] arguments)
    {
        arguments = Array.ConvertAll(operation.GetParameters(), parameter => Make(parameter.ParameterType, value));
        return !arguments.Contains(null);
    }

    static object? Make(Type type, int value) =>
        type == typeof(string) ? "x" : type == typeof(bool) ? value == 1 : type.IsEnum ? Enum.ToObject(type, value) : type.IsPrimitive ? Convert.ChangeType(value, type) : null;
}
