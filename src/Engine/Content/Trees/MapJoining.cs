namespace Drellix.Engine.Content.Trees;

/// <summary>Neighbouring walls that fill their cells become one object with one collider and one mesh.</summary>
sealed partial class Expander
{
    /// <summary>The largest block of one letter that grows from a cell to the right, then down; its cells are marked.</summary>
    static (int Wide, int Tall) BlockAt(string[] rows, int x, int y, bool[,] joined)
    {
        char letter = rows[y][x];
        int wide = 1, tall = 1;
        while (IsFree(x + wide, y)) wide++;
        while (y + tall < rows.Length && Enumerable.Range(x, wide).All(at => IsFree(at, y + tall))) tall++;
        for (int row = y; row < y + tall; row++)
            for (int at = x; at < x + wide; at++) joined[row, at] = true;
        return (wide, tall);

        bool IsFree(int at, int row) => at < rows[row].Length && rows[row][at] == letter && !joined[row, at];
    }

    /// <param name="one">Reads the wall of one cell of the block once more, for its looks.</param>
    static void Join(ObjectPlan wall, int wide, int tall, float cell, Func<int, int, ObjectPlan?> one, Home home)
    {
        var mesh = All(wall).FirstOrDefault(thing => thing.Type == typeof(Mesh)) ?? new ThingPlan(typeof(Mesh), wall.Spot, home);
        foreach (var thing in All(wall).Where(thing => thing.Type == typeof(BoxCollider)))
        {
            var size = thing.Values.GetValueOrDefault("size") is TextValue { Text: var written } && Numbers.TryReadAll(written, out var sides) ? sides : [cell];
            thing.Values["size"] = new TextValue(Numbers.Write([size[0] * wide, (size.Length > 1 ? size[1] : size[0]) * tall]), home, thing.Spot);
        }
        Strip(wall, static thing => typeof(Shape).IsAssignableFrom(thing.Type) || thing.Type == typeof(Mesh));

        // The looks of all cells sleep below the wall; the mesh shows them as one piece.
        var looks = new ObjectPlan(wall.Spot, wall.WrittenIn) { Name = "Looks" };
        looks.Settings["active"] = new TextValue("false", home, wall.Spot);
        for (int y = 0; y < tall; y++)
            for (int x = 0; x < wide; x++)
            {
                if (one(x, y) is not { } look) return;
                Strip(look, static thing => !typeof(Shape).IsAssignableFrom(thing.Type));
                look.Settings["at"] = Moved(look.Settings.GetValueOrDefault("at"),
                    [(x - (wide - 1) / 2f) * cell, ((tall - 1) / 2f - y) * cell], home, look.Spot);
                looks.Add(look);
            }
        wall.Hold(looks);
        mesh.Values["of"] = new ObjectValue(looks);
        wall.Components.Add(mesh);
    }

    static IEnumerable<ThingPlan> All(ObjectPlan plan) => plan.Components.Concat(plan.Children.SelectMany(All)).ToArray();

    /// <summary>Takes components away, and child objects that hold nothing then.</summary>
    static void Strip(ObjectPlan plan, Predicate<ThingPlan> isGone)
    {
        plan.Components.RemoveAll(isGone);
        foreach (var child in plan.Children.ToArray())
        {
            Strip(child, isGone);
            if (child.Components.Count == 0 && child.Children.Count == 0) plan.Children.Remove(child);
        }
    }
}
