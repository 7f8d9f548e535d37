/*
 * Checks that a server which hears only messages ends up with the same records as the game. One
 * test calls the operations of both managers by reflection, each in a run of its own, and sorts
 * failures into changes not told, told wrongly or counted differently. The other moves equipment
 * between slots and compares after each move. Both rely on CopyingServer, which takes the place of
 * the session, applies what is sent to a RecordCopy and finds the first difference. Changes may be
 * collected for a frame, so frames must run before comparing.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using Drellix.Game.Tests.PlayerData;
using Drellix.GameServer;

namespace Drellix.Game.Tests.Net;

/// <summary>
/// Calls every operation of the managers that takes plain values. A change that nobody counts would be lost to an older copy
/// on the server, and one that is told wrongly would come back from there.
/// </summary>
public sealed class RecordChangeTests
{
    /// <summary>Values that come from the server itself, and steps of changes that are counted as a whole.</summary>
    static readonly string[] _uncounted =
    [
        "CacheEndMissionTime", "SetBindThirdParty", "SetCompleteTutorial", "SetAvatarURL", "SetConstrainToVehicleAtSlot", "OnResetMission",
        "SetInspectedNewPhaseMission", "ResetTasksOnDayChange", "ResetTasksOnWeekChange", "BattlePassOnDayChange", "BattlePassOnWeekChange",
        "MarkCommonRewardReceived", "MarkPremiumRewardReceived", "AddDeployment", "SetSeenCraftTab",
        "HardReset", "HardResetData", "HardResetInventory", "HardResetMission", "ForceNewSequence",
    ];

    [Fact]
    public void Every_change_of_a_record_is_counted_and_told_to_the_server()
    {
        SortedSet<string> forgotten = [], mistold = [], miscounted = [];
        int changes = 0;
        foreach (var manager in new[] { typeof(UserRecordManager), typeof(BasementRecordManager) })
            foreach (var operation in manager.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                for (int value = 1; value <= 2; value++)
                {
                    if (operation.Name is "Initialize" or "Dispose" || !TryMakeArguments(operation, value, out var arguments)) continue;
                    using var run = new PlayerRun(before: record => Enrich(record.Data.Resource));
                    string Records() => Json.Write(run.Record) + Json.Write(run.World.Project.Resolve<BasementRecord>());
                    // Must come before the numbers are taken, because its constructor sends a
                    // change and moves the sequence.
                    var server = new CopyingServer(run);
                    string before = Records();
                    long number = run.Record.Other.Sequence, deeds = run.Deeds;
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
                    // Deeds and sequence are added up, as the server has one count for both. Then
                    // the sequence goes back to its old value, or the counting itself would look
                    // like a changed record below.
                    long counted = run.Deeds - deeds + run.Record.Other.Sequence - number;
                    (run.Record.Other.Sequence, run.Record.Other.Agreed) = (number, number);
                    if (Records() == before) continue;
                    changes++;
                    // These still count as changes, so that the total at the end shows how many
                    // calls did something, but nothing further is asked of them.
                    if (_uncounted.Contains(operation.Name)) continue;
                    // What comes by itself counts on neither side.
                    if (!server.HasHeard) forgotten.Add(operation.Name);
                    if (server.Changes != counted) miscounted.Add($"{operation.Name} {counted} here, {server.Changes} there");
                    if (server.FindDifference() is { } difference) mistold.Add($"{operation.Name}: {difference}");
                }
        Assert.Empty(forgotten);
        Assert.Empty(mistold);
        Assert.Empty(miscounted);
        // Guards the test itself: if most operations were skipped or threw, the three empty lists
        // would prove nothing.
        Assert.True(changes > 50, $"Only {changes} calls changed anything.");
    }

    /// <summary>Who goes on at another machine has everything where he put it, and nothing twice.</summary>
    [Fact]
    public void Equipment_that_moves_is_told_of_both_places()
    {
        using var run = new PlayerRun();
        var player = run.Player;
        for (int i = 0; i < 3; i++)
        {
            player.AddVehicleToInventory(i, 0, "test");
            if (i < 2) player.SetVehicleMapIDAtSlot(i, i);
            player.SetDroneMapIDAtSlot(player.AddDroneToInventory(i, 0, "test"), i);
            player.AddModMapIDAtSlot(player.AddModToInventory(i, 0, "test"), i);
            player.AddAttachmentMapIDAtSlot(player.AddAttachmentToInventory(i, 0, "test"), i);
        }
        player.RefreshConstrains();
        run.World.Loop.Frames(2);
        // Made only after the slots are filled, so it starts with the finished state and learns of
        // the moves by messages alone.
        var server = new CopyingServer(run);
        // The moves build on each other: each starts from what the one before has left, so their
        // order is part of the test.
        foreach (var move in new Action[]
        {
            () => player.SetDroneMapIDAtSlot(1, 0), () => player.AddModMapIDAtSlot(1, 0), () => player.AddAttachmentMapIDAtSlot(1, 0),
            () => player.SetVehicleMapIDAtSlot(1, 0), () => player.SetEmptySlot(0), () => player.SetDroneMapIDAtSlot(1, 0),
            () => player.AddAttachmentMapIDAtSlot(1, 0), () => player.SetEmptyModMapIDsAtSlot(0, true),
        })
        {
            move();
            run.World.Loop.Frames(2);
            if (server.FindDifference() is { } difference) Assert.Fail(difference);
        }
    }

    /// <summary>Something of everything, so that it can be spent.</summary>
    static void Enrich(ResourceData resources)
    {
        foreach (var member in typeof(ResourceData).GetProperties())
        {
            // The kinds 1 and 2 are the very values that Make passes as arguments, so operations
            // that spend find something to take.
            if (member.PropertyType == typeof(int)) member.SetValue(resources, 50);
            else if (member.GetValue(resources) is Dictionary<int, int> counts) counts[1] = counts[2] = 5;
        }
    }

    static bool TryMakeArguments(MethodInfo operation, int value, out object?[] arguments)
    {
        // A null stands for a parameter that Make has no value for, and the operation is then left
        // out. One without parameters gets an empty array and is called.
        arguments = Array.ConvertAll(operation.GetParameters(), parameter => Make(parameter.ParameterType, value));
        return !arguments.Contains(null);
    }

    /// <summary>
    /// The bool must be asked for before the primitives, to which it belongs: Convert would make
    /// true of both 1 and 2, and false would never be tried.
    /// </summary>
    static object? Make(Type type, int value) =>
        type == typeof(string) ? "x"
            : type == typeof(bool) ? value == 1
            : type.IsEnum ? Enum.ToObject(type, value)
            : type.IsPrimitive ? Convert.ChangeType(value, type)
            : null;

    /// <summary>Follows the records by what it hears.</summary>
    sealed class CopyingServer : ZSession
    {
        readonly RecordCopy _copy = new();
        readonly PlayerRun _run;
        readonly long _first;

        public CopyingServer(PlayerRun run) : base(new ZSocketIOChannel(new ServerSettings()))
        {
            _run = run;
            // Goes straight into the copy through the override below, before the game has this
            // session, so that later changes have something to apply to.
            Send(new CSUpdateSelfData(new NetworkUserRecord().FetchLocal(run.Record)), false);
            Send(new CSUpdateBasementData(Basement), false);
            SocketClient.SetActiveSession(this);
            run.World.Project.Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
            run.World.Project.Signals.Fire(new ServerConnectionChangedSignal { IsConnected = true });
            // Set by hand, since no login takes place here that would do it.
            NetworkMessageManager.Instance!.IsInStep = true;
            // The first change after a meeting counts more.
            NetworkMessageManager.Instance.SendSeqMess(new CSUpdateMarked(run.Record.Other.Marked));
            // Lets everything from the meeting arrive first. Only then is the starting count taken
            // and HasHeard cleared, so that Changes begins at 0 for the operation under test.
            run.World.Loop.Frames(3);
            (_first, HasHeard) = (_copy.Sequence, false);
            // It says that it knows all.
            run.Record.Other.Agreed = run.Record.Other.Sequence;
        }

        public bool HasHeard { get; private set; }

        /// <summary>How many it has counted.</summary>
        public long Changes => _copy.Sequence - _first;

        BasementRecord Basement => _run.World.Project.Resolve<BasementRecord>();

        /// <summary>
        /// Heard is only what Apply says true to. Apply runs for each message, since |= does not
        /// stop early when HasHeard is already true.
        /// </summary>
        public override void Send(CSMessage message, bool important) =>
            HasHeard |= _copy.Apply(message.GetEvent(), JsonNode.Parse(Json.Write(message))!.AsObject());

        /// <summary>The first part that is another one here and there.</summary>
        public string? FindDifference()
        {
            var here = JsonNode.Parse(Json.Write(new NetworkUserRecord().FetchLocal(_run.Record)))!;
            // The counts are compared apart, through Changes, so the copy's own is put in here and
            // cannot hide another difference.
            here["o"]!["s"] = _copy.Sequence;
            return Compare(here, _copy.Record, "player") ?? Compare(JsonNode.Parse(Json.Write(Basement)), _copy.Base, "base");
        }

        static string? Compare(JsonNode? here, JsonNode? there, string path)
        {
            // Goes down as long as both sides are objects and names the deepest place, such as
            // "player.d.r1.g is 50, not 49". Arrays are reported whole. A field that only the
            // server has is not found by the loop, so the object around it is reported.
            if (JsonNode.DeepEquals(here, there)) return null;
            if (here is JsonObject parts && there is JsonObject others)
                foreach (var (name, part) in parts)
                    if (Compare(part, others[name], $"{path}.{name}") is { } difference) return difference;
            return $"{path} is {here?.ToJsonString()}, not {there?.ToJsonString()}";
        }
    }
}
