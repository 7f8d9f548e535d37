/*
 * Compares three ways to get the same unit: made from an XML template, built by code, and taken
 * from a pool. Run writes the template as text, registers this assembly so that its component
 * classes can be found by name, and preloads the pool. Each measured call goes through Repeat,
 * which gets a batch of 20 units and then gives them up again. So the figures include destroying
 * the units, or returning them to the pool.
 */
using Drellix.Engine.Content;
using Drellix.Engine.Pools;

namespace Drellix.Benchmarks;

/// <summary>A unit of 30 components on 10 objects: made from its template and taken from its pool, beside the same unit built by code.</summary>
static class SpawnBenchmark
{
    const int Joints = 10, Batch = 20;

    /// <summary>
    /// The fields marked as settings match the template's attributes, in several kinds: numbers,
    /// text, a list and a reference to another object.
    /// </summary>
    sealed class Armour : Component
    {
        [Setting] public int Points;
        [Setting] public float Weight;
        [Setting] public string Name = "";
        [Setting] public SceneObject? Next;
        [Setting] public List<int>? Plates;

        protected internal override void OnEnabled() => Weight += 1;
    }

    sealed class Turner : Component
    {
        [Setting] public Vector3 Way;
        [Setting] public Armour? Armour;

        protected internal override void OnFrame() => Way += Vector3.UnitX;
    }

    sealed class Stepper : Component
    {
        [Setting] public float Speed;

        protected internal override void OnStep() => Speed += 1;
    }

    public static void Run()
    {
        using var world = new Engine.Scenes.World();
        world.Scenes.Open("Battle");
        // Each joint names the next one, and the remainder closes the ring: J9 points to J0. So
        // most references lead to an object further down in the text.
        var joints = Enumerable.Range(0, Joints).Select(i =>
            $"<Object name='J{i}' at='{i} 2 3' turn='up'><Armour as='A{i}' points='3' weight='4.5' name='plate' "
            + $"next='#J{(i + 1) % Joints}' plates='1, 2, 3'/><Turner way='1 2 3' armour='#A{i}'/><Stepper speed='7'/></Object>");
        var classes = new ClassRegistry(typeof(Engine.Scenes.World).Assembly, typeof(SpawnBenchmark).Assembly);
        var content = world.UseContent(ContentIndex.Of([("units.xml", $"<Template name='Unit'>{string.Concat(joints)}</Template>")]), classes);
        var template = content.Template("Unit")!;
        var pool = new SceneObject("UnitPool").Add<Pool>();
        // As many as one batch takes before it returns any.
        pool.Preload(template, Batch);

        // Shared by all three calls and emptied by each; its count also places the pooled units at
        // x 0 to 19.
        var made = new List<SceneObject>();
        var figures = Stopwatches.Compare(50, 300,
            () => Repeat(() => content.Make(template)),
            () => Repeat(() => Build()),
            () => Repeat(() => pool.Take(template, new Vector3(made.Count, 0, 0)), pool));
        // Milliseconds per batch to microseconds per unit: 1 ms for 20 units gives 50 us.
        Console.WriteLine($"A unit of {Joints * 3} components");
        Console.WriteLine($"  from its template {figures[0].Milliseconds * 1000 / Batch,7:0.0} us  "
            + $"{figures[0].Bytes / Batch,7:0} bytes   (reach: below 100 us)");
        Console.WriteLine($"  built by code     {figures[1].Milliseconds * 1000 / Batch,7:0.0} us  {figures[1].Bytes / Batch,7:0} bytes");
        Console.WriteLine($"  from its pool     {figures[2].Milliseconds * 1000 / Batch,7:0.0} us  "
            + $"{figures[2].Bytes / Batch,7:0} bytes   with its return (reach: below 5 us)");

        void Repeat(Func<SceneObject> make, Pool? back = null)
        {
            for (int i = 0; i < Batch; i++) made.Add(make());
            foreach (var each in made)
            {
                if (back is null) each.Destroy();
                else back.Return(each);
            }
            made.Clear();
            // Runs a frame after destroying, inside the measured time; the pooled units need none
            // here, as they are kept.
            if (back is null) world.Loop.Frames(1);
        }
    }

    static SceneObject Build()
    {
        var unit = new SceneObject("Unit");
        // Stays inactive until all joints have their components and references, then is switched
        // on as a whole.
        unit.SetActive(false);
        // Makes all joints first, since each armour refers to the joint after it. ToArray matters:
        // a lazy query would make new objects whenever it is read.
        var joints = Enumerable.Range(0, Joints).Select(i => new SceneObject($"J{i}", unit.Transform)).ToArray();
        for (int i = 0; i < Joints; i++)
        {
            joints[i].Transform.PlaceLocal(new Vector3(i, 2, 3), Rotations.OnMapUp);
            var armour = (Armour)joints[i].Add(new Armour { Points = 3, Weight = 4.5f, Name = "plate", Next = joints[(i + 1) % Joints], Plates = [1, 2, 3] });
            joints[i].Add(new Turner { Way = new Vector3(1, 2, 3), Armour = armour });
            joints[i].Add(new Stepper { Speed = 7 });
        }
        unit.SetActive(true);
        return unit;
    }
}
