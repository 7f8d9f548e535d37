/*
 * Times one step of the same crowd in the engine's own collisions and in the Aether library. Own
 * and Library each build a world from one Crowd and return an action that steers the units,
 * handles the bullets and advances that world by a step. A bullet's hit is only noted during a
 * step; the next call counts it and sends the bullet back to its start. Run compares the two
 * actions and prints time, bytes and hits.
 */
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Drellix.Benchmarks;

/// <summary>One step with a full battle's bodies, beside a physics library with the same ones.</summary>
static class CollisionBenchmark
{
    sealed class Bullet : Component
    {
        public Vector2 Muzzle, Way;

        public bool HasHit { get; private set; }

        protected internal override void OnTriggerEnter(Contact contact) => HasHit = true;

        /// <summary>
        /// The object is off during the jump to the muzzle, so the jump is not part of its flight.
        /// The mark is cleared first, or the next call would count the same hit again.
        /// </summary>
        public void FireAnew()
        {
            HasHit = false;
            Object.SetActive(false);
            Transform.Position = Muzzle.At(0);
            Object.SetActive(true);
        }
    }

    /// <summary>
    /// Run divides these by 2000, the sum of the two counts of 1000 given to Compare: 50,000 hits
    /// print as 25 for a step.
    /// </summary>
    static int _hits, _libraryHits;

    public static void Run()
    {
        var crowd = new Crowd();
        var (own, library) = (Own(crowd), Library(crowd));
        var figures = Stopwatches.Compare(1000, 1000, own, library);
        Console.WriteLine($"Collisions of one step: {Crowd.Units} pushed units, {Crowd.Bullets} bullets along their way, {Crowd.Walls} walls");
        Console.WriteLine($"  own             {figures[0].Milliseconds,7:0.000} ms  {figures[0].Bytes,9:0} bytes   {_hits / 2000.0:0} bullets hit something");
        Console.WriteLine($"  Aether          {figures[1].Milliseconds,7:0.000} ms "
            + $" {figures[1].Bytes,9:0} bytes   {_libraryHits / 2000.0:0} bullets hit something");
        // The share is own time over library time, so below 1 the own collisions are quicker: 0.3
        // ms beside 2 ms gives 0.150.
        Console.WriteLine($"  share           {figures[0].Milliseconds / figures[1].Milliseconds,7:0.000}     (reach: below 1.5 ms and 0.2)");
    }

    /// <summary>With real objects: every unit and bullet is moved by writing its transform.</summary>
    static Action Own(Crowd crowd)
    {
        var world = new Engine.Scenes.World();
        world.Scenes.Open("Battle");
        foreach (var place in crowd.WallPlaces) Crowd.Place("Wall", place, Layers.Obstacle, new BoxCollider { Size = Crowd.WallSize });
        var units = crowd.UnitPlaces
            .Select(place => Crowd.Place("Unit", place, Layers.Enemy, new CircleCollider { Radius = Crowd.UnitRadius }, new Engine.Physics.Body()).Transform)
            .ToArray();
        var bullets = crowd.BulletPlaces.Select((place, i) =>
        {
            var bullet = new Bullet { Muzzle = place, Way = crowd.BulletWays[i] };
            Crowd.Place("Bullet", place, Layers.PlayerShot, new CircleCollider { Radius = Crowd.BulletRadius, Trigger = true }, bullet);
            return bullet;
        }).ToArray();
        return () =>
        {
            foreach (var unit in units) unit.Position += (Crowd.UnitWay(unit.Position.Flat()) * GameTime.StepLength).At(0);
            foreach (var bullet in bullets)
            {
                // Set during the step of an earlier call. Such a bullet is only put back now and
                // flies on from the next call.
                if (bullet.HasHit)
                {
                    _hits++;
                    bullet.FireAnew();
                    continue;
                }
                var place = bullet.Transform.Position;
                // Turns only a bullet beyond the border: at x = -0.1 a way of (-15, 0) becomes
                // (15, 0). It keeps pointing inwards if the bullet is still outside at the next
                // call.
                bullet.Way = Crowd.BulletWay(place.Flat(), bullet.Way);
                bullet.Transform.Position = place + (bullet.Way * GameTime.StepLength).At(0);
            }
            world.Loop.Steps(1);
        };
    }

    /// <summary>Its quickest way: bodies that it moves itself by their speed.</summary>
    static Action Library(Crowd crowd)
    {
        // Without gravity only the speeds set here and the contacts move the bodies.
        var world = new AetherWorld(AetherVector.Zero);
        object hit = new();
        foreach (var place in crowd.WallPlaces)
            Sort(world.CreateRectangle(Crowd.WallSize.X, Crowd.WallSize.Y, 1, Of(place)), Category.Cat1, Category.Cat2 | Category.Cat3);
        var units = crowd.UnitPlaces
            .Select(place => Sort(world.CreateCircle(Crowd.UnitRadius, 1, Of(place), BodyType.Dynamic), Category.Cat2, Category.All)).ToArray();
        var bullets = crowd.BulletPlaces.Select(place =>
        {
            // Bullets leave out their own category, so they pass through each other. As sensors
            // they report a touch without pushing the units.
            var bullet = Sort(world.CreateCircle(Crowd.BulletRadius, 1, Of(place), BodyType.Dynamic), Category.Cat3, Category.Cat1 | Category.Cat2);
            foreach (var fixture in bullet.FixtureList) fixture.IsSensor = true;
            bullet.OnCollision += (_, _, _) =>
            {
                // Aether locks its world during a step, so the callback must not move the bullet.
                // It leaves a mark for the next call.
                bullet.Tag = hit;
                return true;
            };
            return bullet;
        }).ToArray();
        for (int i = 0; i < bullets.Length; i++) bullets[i].LinearVelocity = Of(crowd.BulletWays[i]);
        return () =>
        {
            foreach (var unit in units) unit.LinearVelocity = Of(Crowd.UnitWay(To(unit.Position)));
            for (int i = 0; i < bullets.Length; i++)
            {
                var bullet = bullets[i];
                if (bullet.Tag == hit)
                {
                    _libraryHits++;
                    bullet.Tag = null;
                    bullet.Position = Of(crowd.BulletPlaces[i]);
                    continue;
                }
                var way = To(bullet.LinearVelocity);
                var next = Crowd.BulletWay(To(bullet.Position), way);
                // A body keeps its speed from step to step, so it is written only when the border
                // has turned it.
                if (next != way) bullet.LinearVelocity = Of(next);
            }
            world.Step(GameTime.StepLength);
        };
    }

    /// <summary>
    /// Two fixtures meet only if each accepts the other's category, so a pair has to be allowed on
    /// both sides. Fixed rotation keeps contacts from spinning the bodies.
    /// </summary>
    static AetherBody Sort(AetherBody body, Category category, Category with)
    {
        body.FixedRotation = true;
        foreach (var fixture in body.FixtureList) (fixture.CollisionCategories, fixture.CollidesWith) = (category, with);
        return body;
    }

    static AetherVector Of(Vector2 v) => new(v.X, v.Y);

    static Vector2 To(AetherVector v) => new(v.X, v.Y);
}
