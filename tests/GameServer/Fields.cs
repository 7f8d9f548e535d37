/*
 * Strips from JSON what the table does not name, so that a field sent under a wrong name vanishes
 * instead of being stored. Read turns the table once, when the class is first used, into shapes
 * that point to each other. Keep finds the shape of a record or change by its name and walks the
 * JSON along with it, removing strange fields in place at each depth.
 */
using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>What the server knows of a player. It keeps nothing else of what a game sends, so whatever travels under a wrong name is lost.</summary>
static class Fields
{
    /// <summary>
    /// Each record, and each change of one, with its fields. Behind a colon stands what the field holds, or all in its list; a star is a map by id.
    /// </summary>
    const string Table = """
        Player      i:Info d:Data a:Account o:Count
        Info        a d p a2
        Account     c u d f g a
        Count       s m
        Data        r1:Resources p:Squad i:Inventory l:Levels t1:Lessons s:Shop t2:Times r2:Rewards m:Mix m2:Missions g:Draws t3:Tasks b:Passes
        Resources   e g c f c2 p r1 r2 r3 t o o2 e3 d s b s2 p2 u b3 e2:* t2:* m:* w:* d2:* a:* b2:* l:* b4:*
        Squad       g:Slot
        Slot        v w d m a s u
        Inventory   v:Vehicle w:Rolled m:Mod d:Rolled a:Attachment s:Skin
        Vehicle     i m l1 n l2 e c:Fitted l l3:Node p:Passive
        Rolled      i m l1 n l2 s r:Stat
        Attachment  i m l1 n l2
        Mod         i1 m l s i2
        Skin        i n
        Fitted      w d a m s
        Node        i l
        Passive     i1 l i2
        Stat        i v a l
        Levels      l:Level
        Level       s d
        Lessons     d1 d2
        Shop        s b1 b2 b3 s2:Pack m:Pack c:Cash d:Offer a:Attendance
        Pack        i c b
        Cash        p
        Offer       i s b1 b2 o l
        Attendance  i b a
        Times       r:Energy l
        Energy      l1 l2
        Rewards     l:Login m:Login d a
        Login       r l
        Mix         e a:Ads d:Ads n:News
        Ads         a t l c
        News        v:*
        Missions    m:Mission l
        Mission     i u b f m:Levels n
        Draws       s
        Tasks       d:TaskList w:TaskList a:TaskList p
        TaskList    t:Task
        Task        i c m d
        Passes      b:Pass
        Pass        i t i2 e b:Received b2:PassTasks
        Received    c p
        PassTasks   d:Task w:Task s:Task

        Base        s1:Staff b:Barrack t:Lab f:Factory s2:Center m:Bay i
        Staff       i1 i2 s1 r s2 f p i3
        Barrack     i r l1 d:Trip s l2 d2 t a
        Trip        i t s1 s2 s3 s4 p
        Lab         i r l c:Craft s n
        Craft       i1 i2 i3 s1 s2 i4
        Factory     i r l1 s1:Supply l2 s2
        Center      i r l s1:Supply s2
        Supply      i d s
        Bay         i1 i2:Patient l
        Patient     ID s a t

        Draw        t r:Gift b
        Gift        t i a l

        c1.3   i:Info
        c2.02  n:Player
        c2.03  n:Player
        c2.1   s
        c2.2   k v
        c2.21  k v:*
        c2.22  k v
        c2.3   i s:Slot
        c2.5   t m
        c2.7   i n:Level
        c2.8   m:Mix
        c2.9   r1:Rewards
        c3.0   t:Times
        c3.1   b
        c3.2   i
        c3.3   n:News
        c3.10  s b1 b2 b3 s2:Pack m:Pack a:Attendance
        c3.22  d:Offer
        c4.1   b:Base
        c4.12  b:Base
        c5.1   s:Staff
        c5.2   s:Staff
        c5.3   i
        c5.4   d:Trip
        c5.5   d:Trip
        c5.6   d
        c5.7   i r l1 s l2 d2 t a
        c5.8   s:Supply
        c5.9   s:Supply
        c5.10  i r l1 l2 s
        c5.11  c:Craft
        c5.12  c:Craft
        c5.13  i r l s n
        c5.14  s:Supply
        c5.15  s:Supply
        c5.16  i r l s
        c5.17  m:Patient
        c5.18  m
        c5.19  i1 l
        c6.0   m:Missions
        c7.3   g:Draws
        c8.0   t:Task l
        c8.1   t:Task l
        c8.2   t:Task l
        c8.5   p
        c11.1  i b:Pass
        c11.2  i r:Received
        c11.3  i e
        c11.4  i t t2:Task l
        c12.3  m
        """;

    /// <summary>By its fields. A value has none.</summary>
    sealed class Shape : Dictionary<string, Shape>;

    /// <summary>
    /// Both are empty and are told apart by reference alone. They must stand before the shapes,
    /// because static fields are set in the order of the text and Read puts these two into its
    /// result.
    /// </summary>
    static readonly Shape _value = [], _map = [];
    static readonly Dictionary<string, Shape> _shapes = Read();

    /// <summary>Takes away what does not belong there.</summary>
    /// <param name="name">Of the record, or of the change. Those that are not in the table stay as they are.</param>
    public static JsonNode? Keep(string name, JsonNode? node)
    {
        // The node is changed in place and the same one is returned, so a caller who needs the
        // whole message must copy it first. With "c2.2", {"k":0,"v":5,"x":1} becomes
        // {"k":0,"v":5}.
        if (_shapes.TryGetValue(name, out var shape)) Keep(shape, node);
        return node;
    }

    /// <summary>
    /// Plain values and null fall through both cases and stay, whatever the shape: the names of
    /// fields are checked, not the types of what they hold. An object where the table has a plain
    /// value loses all its fields and stays as {}.
    /// </summary>
    static void Keep(Shape shape, JsonNode? node)
    {
        if (node is JsonArray list)
        {
            // A list has no shape of its own; its items are held against the shape of the field,
            // which is why the table does not mark lists.
            foreach (var each in list) Keep(shape, each);
        }
        else if (node is JsonObject record)
        {
            // Collected first and removed after the loop, since a record must not change while it
            // is enumerated.
            List<string>? strange = null;
            foreach (var (name, value) in record)
            {
                // A map has no named fields, so its entries come to the next test: a key that
                // parses as an int stays, and what it holds is not looked into. For c2.21,
                // {"v":{"12":3,"gold":4}} keeps 12 and loses gold.
                if (shape.TryGetValue(name, out var inner)) Keep(inner, value);
                else if (shape != _map || !int.TryParse(name, out _)) (strange ??= []).Add(name);
            }
            strange?.ForEach(name => record.Remove(name));
        }
    }

    static Dictionary<string, Shape> Read()
    {
        const StringSplitOptions noGaps = StringSplitOptions.RemoveEmptyEntries;
        string[][] lines = [.. Table.Split('\n', noGaps).Select(static line => line.Split(' ', noGaps))];
        // All shapes exist, still empty, before any is filled, so a line may name one that stands
        // further down, as Player does with Info. A name that begins two lines throws here.
        var shapes = lines.ToDictionary(static line => line[0], static _ => new Shape());
        foreach (string[] line in lines)
        {
            foreach (string field in line.Skip(1))
            {
                string[] parts = field.Split(':');
                // "e" gives a plain value, "e2:*" a map, and "g:Slot" the very shape of Slot, not
                // a copy, so what is added to Slot later is seen through Squad too. A field twice
                // in one line, or a type without a line of its own, throws and makes the class
                // unusable.
                shapes[line[0]].Add(parts[0], parts.Length == 1 ? _value : parts[1] == "*" ? _map : shapes[parts[1]]);
            }
        }
        return shapes;
    }
}
