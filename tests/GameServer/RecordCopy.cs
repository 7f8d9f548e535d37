using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>The records of a player as the game told of them: whole at first, then change by change.</summary>
public sealed class RecordCopy
{
    /// <summary>Where each amount stands, by its key.</summary>
    static readonly string[] _amounts = ["g", "e", "c", "f", "c2", "p", "r1", "r2", "r3", "t", "o", "o2", "e3", "d", "s", "b", "s2", "p2", "u", "b3"];
    static readonly string[] _maps = ["e2", "t2", "m", "w", "d2", "a", "b2", "l", "b4"];

    /// <summary>Where the items of each type stand, by what they are told apart, and what they are among the <see cref="Fields"/>.</summary>
    static readonly (string List, string Id, string Record)[] _items =
        [("w", "m", "Rolled"), ("d", "m", "Rolled"), ("a", "m", "Attachment"), ("s", "i", "Skin"), ("v", "m", "Vehicle"), ("m", "m", "Mod")];

    static readonly string[] _passMissions = ["d", "w", "s"];

    /// <summary>The kind of the first of them, among all kinds of tasks.</summary>
    const int FirstPassMission = 3;

    /// <summary>A second, in microseconds: more than anybody does in a row.</summary>
    const long Distance = 1_000_000;

    (JsonObject? Record, JsonObject? Base, long Sequence) _kept;

    /// <summary>The last whole copy of the game was refused, and its base comes right behind it.</summary>
    bool _refusesBase;

    /// <summary>
    /// The player has gone on elsewhere. The game here has to ask how much this copy counts, and then to send a whole one: whatever was under way
    /// would spoil this.
    /// </summary>
    bool _awaitsQuestion, _awaitsWhole;

    public JsonObject? Record { get; private set; }

    public JsonObject? Base { get; private set; }

    /// <summary>How many changes there were.</summary>
    public long Sequence { get; set; }

    public int AchievementPoints => (int?)Record?["d"]?["t3"]?["p"] ?? 0;

    public void Keep() => _kept = Clone(Record, Base, Sequence);

    /// <summary>Everything is again as it was kept last, if it was.</summary>
    public void Return()
    {
        if (_kept.Record is not null) (Record, Base, Sequence) = Clone(_kept.Record, _kept.Base, _kept.Sequence);
    }

    /// <summary>A whole copy of a game that does not know of this one, or takes its own for the newer one while that counts less.</summary>
    public bool Refuses(string name, JsonObject message)
    {
        if (name == "c1.0") _awaitsQuestion = false;
        if (name is "c2.02" or "c2.03") _refusesBase = _awaitsQuestion || (name == "c2.03" && (long)message["n"]!["o"]!["s"]! < Sequence);
        return _refusesBase && name is "c2.02" or "c2.03" or "c4.1" or "c4.12";
    }

    public void Take(RecordCopy other) => (Record, Base, Sequence) = Clone(other.Record, other.Base, other.Sequence);

    /// <summary>False for a message that is about something else.</summary>
    public bool Apply(string name, JsonObject message)
    {
        Fields.Keep(name, message);
        if (name is "c2.02" or "c2.03")
        {
            Record = (JsonObject)message["n"]!.DeepClone();
            Sequence = (long)Record["o"]!["s"]!;
            _awaitsWhole = false;
            return true;
        }
        if (name is "c4.1" or "c4.12")
        {
            Base = (JsonObject)message["b"]!.DeepClone();
            return true;
        }
        if (Record is null || Base is null || _awaitsWhole || !(ApplyToPlayer(name, message) || ApplyToBase(name, message))) return false;
        Record["o"]!["s"] = ++Sequence;
        return true;
    }

    /// <summary>
    /// The player does something on another device. The first thing there raises the count to the present microsecond, and far above all numbers that
    /// may be in use here.
    /// </summary>
    /// <inheritdoc cref="Apply"/>
    internal void ApplyElsewhere(string name, JsonObject message)
    {
        _awaitsWhole = false;
        long now = (Realm.Clock.GetUtcNow() - DateTimeOffset.UnixEpoch).Ticks / TimeSpan.TicksPerMicrosecond;
        Sequence = Math.Max(Sequence, now) + Distance;
        Apply(name, message);
        _awaitsQuestion = _awaitsWhole = true;
    }

    static (JsonObject?, JsonObject?, long) Clone(JsonObject? record, JsonObject? basement, long sequence) =>
        ((JsonObject?)record?.DeepClone(), (JsonObject?)basement?.DeepClone(), sequence);

    bool ApplyToPlayer(string name, JsonObject message)
    {
        JsonNode data = Record!["d"]!, resources = data["r1"]!, shop = data["s"]!, tasks = data["t3"]!;
        switch (name)
        {
            case "c1.3": Put(Record, "i", message["i"]); break;
            case "c2.1": data["t1"]!["d2"]!.AsArray().Add((int)message["s"]!); break;
            case "c2.2" or "c2.22": Put(resources, _amounts[(int)message["k"]!], message["v"]); break;
            case "c2.21": Put(resources, _maps[(int)message["k"]!], message["v"]); break;
            case "c2.3": data["p"]!["g"]![(int)message["i"]!] = message["s"]!.DeepClone(); break;
            case "c2.4" or "c2.5" or "c2.6": ApplyItem(data["i"]!, name, message); break;
            case "c2.7": PutAt(data["l"]!["l"]!.AsArray(), (int)message["i"]!, message["n"]); break;
            case "c2.8": Put(data, "m", message["m"]); break;
            case "c2.9": Put(data, "r2", message["r1"]); break;
            case "c3.0": Put(data, "t2", message["t"]); break;
            case "c3.1": Put(shop, "s", message["b"]); break;
            case "c3.2":
                var packs = shop["c"]!.AsArray();
                int pack = (int)message["i"]!;
                while (packs.Count < pack) packs.Add(new JsonObject { ["p"] = 0 });
                PutAt(packs, pack, new JsonObject { ["p"] = ((int?)packs.ElementAtOrDefault(pack)?["p"] ?? 0) + 1 });
                break;
            case "c3.3": Put(data["m"]!, "n", message["n"]); break;
            case "c3.10":
                foreach (string part in (string[])["s", "b1", "b2", "b3", "s2", "m", "a"]) Put(shop, part, message[part]);
                break;
            case "c3.22": Put(shop, "d", message["d"]); break;
            case "c6.0": Put(data, "m2", message["m"]); break;
            case "c7.3": Put(data, "g", message["g"]); break;
            case "c8.0": Merge(tasks["d"]!["t"]!, message["t"]!); break;
            case "c8.1": Merge(tasks["w"]!["t"]!, message["t"]!); break;
            case "c8.2": Merge(tasks["a"]!["t"]!, message["t"]!); break;
            case "c8.3": BeginTasks("d"); break;
            case "c8.4": BeginTasks("w"); break;
            case "c8.5": Put(tasks, "p", message["p"]); break;
            case "c11.1": PutAt(data["b"]!["b"]!.AsArray(), (int)message["i"]!, message["b"]); break;
            case "c11.2": Put(PassOf(message), "b", message["r"]); break;
            case "c11.3": Put(PassOf(message), "e", message["e"]); break;
            case "c11.4": Merge(PassOf(message)["b2"]![_passMissions[(int)message["t"]! - FirstPassMission]]!, message["t2"]!); break;
            case "c12.3": Put(Record["o"]!, "m", message["m"]); break;
            default: return false;
        }
        return true;

        void BeginTasks(string kind)
        {
            tasks[kind]!["t"] = new JsonArray();
            foreach (var pass in data["b"]!["b"]!.AsArray()) pass!["b2"]![kind] = new JsonArray();
        }

        JsonNode PassOf(JsonObject about) => data["b"]!["b"]![(int)about["i"]!]!;
    }

    bool ApplyToBase(string name, JsonObject message)
    {
        JsonNode barrack = Base!["b"]!, lab = Base["t"]!, factory = Base["f"]!, center = Base["s2"]!, bay = Base["m"]!;
        switch (name)
        {
            case "c5.1" or "c5.2": Replace(Base["s1"]!, "i1", message["s"]); break;
            case "c5.3": Remove(Base["s1"]!, "i1", message["i"]); break;
            case "c5.4": Put(barrack, "d", message["d"]); break;
            case "c5.5": Replace(barrack["d"]!, "i", message["d"]); break;
            case "c5.6": Remove(barrack["d"]!, "i", message["d"]); break;
            case "c5.7": Take(barrack, ("i", "i"), ("r", "r"), ("l1", "l1"), ("s", "s"), ("l2", "l2"), ("d2", "d2"), ("t", "t"), ("a", "a")); break;
            case "c5.8" or "c5.9": Replace(factory["s1"]!, "i", message["s"]); break;
            case "c5.10": Take(factory, ("i", "i"), ("r", "r"), ("l1", "l1"), ("l2", "l2"), ("s", "s2")); break;
            case "c5.11" or "c5.12": Replace(lab["c"]!, "i1", message["c"]); break;
            case "c5.13": Take(lab, ("i", "i"), ("r", "r"), ("l", "l"), ("s", "s"), ("n", "n")); break;
            case "c5.14" or "c5.15": Replace(center["s1"]!, "i", message["s"]); break;
            case "c5.16": Take(center, ("i", "i"), ("r", "r"), ("l", "l"), ("s", "s2")); break;
            case "c5.17": Replace(bay["i2"]!, "ID", message["m"]); break;
            case "c5.18": Remove(bay["i2"]!, "ID", message["m"]); break;
            case "c5.19": Take(bay, ("i1", "i1"), ("l", "l")); break;
            default: return false;
        }
        return true;

        void Take(JsonNode facility, params ReadOnlySpan<(string Told, string Kept)> members)
        {
            foreach (var (told, kept) in members) Put(facility, kept, message[told]);
        }
    }

    static void ApplyItem(JsonNode inventory, string name, JsonObject message)
    {
        int type = (int)message["t"]!;
        if (type < 0) return;
        var (list, id, record) = _items[type];
        if (name == "c2.5") Remove(inventory[list]!, id, message["m"]);
        else Replace(inventory[list]!, id, Fields.Keep(record, message["v"]));
    }

    static void Put(JsonNode target, string member, JsonNode? value) => target[member] = value?.DeepClone();

    static void PutAt(JsonArray list, int index, JsonNode? value)
    {
        while (list.Count <= index) list.Add(null);
        list[index] = value?.DeepClone();
    }

    static void Merge(JsonNode list, JsonNode changed)
    {
        foreach (var entry in changed.AsArray()) Replace(list, "i", entry);
    }

    /// <summary>Puts an entry in the place of the one with the same id, or at the end.</summary>
    static void Replace(JsonNode list, string id, JsonNode? entry)
    {
        if (entry is null) return;
        int index = IndexOf(list, id, entry[id]);
        if (index < 0) list.AsArray().Add(entry.DeepClone());
        else list[index] = entry.DeepClone();
    }

    static void Remove(JsonNode list, string id, JsonNode? value)
    {
        if (IndexOf(list, id, value) is >= 0 and var index) list.AsArray().RemoveAt(index);
    }

    static int IndexOf(JsonNode list, string id, JsonNode? value) => list.AsArray().ToList().FindIndex(entry => JsonNode.DeepEquals(entry?[id], value));
}
