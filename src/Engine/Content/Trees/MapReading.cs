/*
 * Turns a map element into an object plan whose children stand where the letters of its rows are
 * drawn. ReadMap first collects the letters from legends and from the map itself, then reads the
 * rows and hands both to PlaceLetters. That picks a look for each cell with LookAt, reads its
 * object, and lets BlockAt and Join make one object of neighbours marked "join". The letter "." is
 * empty throughout: legends may not define it, and mirrored rows are padded with it.
 */
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Trees;

/// <summary>Maps place objects by letters; the last row is the nearest to the player.</summary>
sealed partial class Expander
{
    const float StandardCell = 2;

    /// <summary>One of the looks of a letter, always the same for a cell.</summary>
    static (Element Element, Frame Frame) LookAt(List<(Element, Frame)> looks, int x, int y)
    {
        // Mixes the cell's numbers without any random state, so Join gets the same look when it
        // reads a cell again. Unsigned arithmetic keeps the index from 0 to Count - 1; the list
        // must not be empty.
        uint mixed = (uint)(x * 73856093 ^ y * 19349663);
        mixed = (mixed ^ (mixed >> 13)) * 0x5bd1e995;
        return looks[(int)((mixed ^ (mixed >> 15)) % (uint)looks.Count)];
    }

    ObjectPlan? ReadMap(Element element, Frame frame)
    {
        var home = frame.NewHome();
        var map = new ObjectPlan(frame.At(element), frame.Scope) { Name = frame.Fill(element["name"] ?? "Map", element) };
        home.At = map;
        float cell = Number("cell", StandardCell), height = Number("height", 0);
        var at = Numbers.TryReadAll(frame.Fill(element["at"] ?? "0", element), out var place) ? place : [0];
        // Missing numbers count as 0 and the height is taken from the third: "at" numbers 3 and 4
        // with height 1 become 3, 4, -1.
        map.Settings["at"] = new TextValue(Numbers.Write([at[0], at.ElementAtOrDefault(1), at.ElementAtOrDefault(2) - height]), home, frame.At(element));
        if (element["layer"] is { } layer) map.Settings["layer"] = new TextValue(frame.Fill(layer, element), home, frame.At(element));

        // Read before the rows are looked for, so faults in legends are reported even when the map
        // has no rows.
        var letters = ReadLetters(element, frame);
        if (element.Children.Find(child => child.Name == "rows") is not { } drawn)
        {
            frame.Fault(element, "a map needs its rows.");
            return null;
        }
        var rows = ReadRows(drawn, isMirrored: frame.Fill(element["mirror"] ?? "", element) == "true");
        foreach (char letter in rows.SelectMany(row => row).Distinct())
            if (letter != '.' && !letters.ContainsKey(letter)) frame.Fault(drawn, $"no legend says what \"{letter}\" is.");
        PlaceLetters(map, rows, letters, cell, home);
        return map;

        float Number(string name, float standard)
        {
            if (element[name] is not { } text) return standard;
            if (Numbers.TryReadAll(frame.Fill(text, element), out var numbers)) return numbers[0];
            frame.Fault(element, $"{name}=\"{text}\" is no number.");
            return standard;
        }
    }

    /// <summary>Puts into each cell what its letter stands for. Neighbours that join are one object in the middle of their block.</summary>
    void PlaceLetters(ObjectPlan map, string[] rows, Dictionary<char, List<(Element, Frame)>> letters, float cell, Home home)
    {
        // Rows may differ in length, so the longest sets the width; Max would throw without any
        // row.
        var isTaken = new bool[rows.Length, rows.Length == 0 ? 0 : rows.Max(row => row.Length)];
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                if (isTaken[y, x] || !letters.TryGetValue(rows[y][x], out var looks)) continue;
                var (element, frame) = LookAt(looks, x, y);
                // BlockAt marks the whole block in isTaken, which makes the loop pass over its
                // other cells later.
                var (wide, tall) = element.Is("join") ? BlockAt(rows, x, y, isTaken) : (1, 1);
                if (ReadObject(element, frame) is not { } made) continue;
                // Join counts from the block's corner, so the offsets are added to x and y to find
                // each cell's own look.
                if (wide * tall > 1) Join(made, wide, tall, cell, (left, down) => ReadLook(looks, x + left, y + down), home);
                // Rows count downwards but places upwards, with the last row's lower edge at 0.
                // With 3 rows and cell 2, a block 2 wide and 1 tall at x 1, y 0 has its middle at
                // 4, 5.
                float[] middle = [(x + wide / 2f) * cell, (rows.Length - y - tall / 2f) * cell];
                made.Settings["at"] = Moved(made.Settings.GetValueOrDefault("at"), middle, home, made.Spot);
                map.Add(made);
            }
    }

    ObjectPlan? ReadLook(List<(Element, Frame)> looks, int x, int y)
    {
        var (element, frame) = LookAt(looks, x, y);
        return ReadObject(element, frame);
    }

    static string[] ReadRows(Element drawn, bool isMirrored)
    {
        // Spaces at the ends of a row are cut off, so an empty left margin has to be drawn with
        // ".".
        var rows = drawn.Text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        if (!isMirrored || rows.Length == 0) return rows;
        int wide = rows.Max(row => row.Length);
        // Padding comes before the reversal to keep the left edges in line: "ab" beside "abcd"
        // becomes "..ba" beside "dcba".
        return Array.ConvertAll(rows, row => string.Concat(row.PadRight(wide, '.').Reverse()));
    }

    /// <summary>What the letters stand for: those of the legends that a map names, and its own.</summary>
    Dictionary<char, List<(Element Element, Frame Frame)>> ReadLetters(Element element, Frame frame)
    {
        var letters = new Dictionary<char, List<(Element Element, Frame Frame)>>();
        if (element["legend"] is { } written)
            foreach (var name in frame.Fill(written, element).Split(',', StringSplitOptions.TrimEntries))
            {
                // The legend gets the map's scope and homes but no parameters, so names in braces
                // there do not see the map's values.
                if (index.Find("Legend", name) is { } legend)
                    AddLetters(legend.Element, new Frame(legend, frame.Scope, frame.Copy(legend, element), 0, frame.Homes, [], faults));
                else faults.AddMissing(index, frame.At(element), "Legend", name);
            }
        AddLetters(element, frame);
        return letters;

        void AddLetters(Element from, Frame its)
        {
            // A letter that is written several times in one place has several looks; written in a later place it is a new one.
            var own = new HashSet<char>();
            foreach (var child in from.Children)
            {
                if (child.Name == "rows") continue;
                if (child.Name == "Object" && child["char"] is { Length: 1 } letter && letter != ".")
                {
                    // The first use in this place drops the looks of earlier places; further uses
                    // add to them. W twice in a legend gives two looks, but W once in the map
                    // leaves only that one.
                    if (own.Add(letter[0])) letters[letter[0]] = [];
                    letters[letter[0]].Add((child, its));
                }
                else its.Fault(child, "a legend holds objects with a char of one letter; \".\" is nothing.");
            }
        }
    }
}
