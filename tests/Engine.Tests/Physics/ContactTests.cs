/*
 * Drives colliders through single steps of the world and compares the exact text of what their
 * ears heard, in order. Objects come from Make; Step moves one of them, runs the world on and
 * hands back the trace of just that step, so each expected string depends on the state the steps
 * before it left. An object without an ear still touches others but adds nothing to the text. The
 * layer table at the end is checked by its masks alone, without a step.
 */
namespace Drellix.Engine.Tests.Physics;

public class ContactTests : PhysicsTest
{
    [Fact]
    public void Trigger_contacts_are_told_to_both_sides_from_first_to_last_step()
    {
        var zone = Make("zone", 0, 0, Layers.Default, Box(2, 2, trigger: true), new Ear());
        var car = Make("car", 5, 0, Layers.Player, new Body(), Circle(0.5f), new Ear());
        Assert.Equal("", Step());
        // The car goes to x = 1, so its circle reaches back to 0.5, inside the zone's edge at 1.
        // The zone was made first and is heard first.
        Assert.Equal("zone:enter:car car:enter:zone", Step(car, -4));
        Assert.Equal("zone:stay:car car:stay:zone", Step());
        Assert.Equal("zone:exit:car car:exit:zone", Step(car, 4));
        Assert.Equal("", Step());
        // The moves by -4 and 4 cancel out exactly, which shows that the trigger did not push the
        // body lying in it.
        Assert.Equal(new Vector3(5, 0, 0), car.Transform.Position);
        // This time the side without a body moves, and that has to begin a contact just as well.
        Assert.Equal("zone:enter:car car:enter:zone", Step(zone, 5));
    }

    [Fact]
    public void A_child_moved_by_hand_touches_but_never_its_own_body()
    {
        var tank = Make("tank", 0, 0, Layers.Default, new Body(), Circle(1), new Ear());
        var arm = Make("arm", 0, 0, Layers.Default, Circle(0.5f, trigger: true), new Ear());
        arm.Transform.SetParent(tank.Transform);
        Make("post", 5, 0, Layers.Default, Circle(0.5f, trigger: true));
        // Both circles share one centre here, but the arm hangs below the tank and so counts as
        // part of its body.
        Assert.Equal("", Step());
        arm.Transform.LocalPosition = new Vector3(5, 0, 0);
        Assert.Equal("arm:enter:post", Step());

        // On its own it touches what was its body, and below it again no more.
        arm.Transform.SetParent(null);
        arm.Transform.Position = default;
        // The end of the old contact is told before the beginning of the new one.
        Assert.Equal("arm:exit:post tank:enter:arm arm:enter:tank", Step());
        arm.Transform.SetParent(tank.Transform);
        Assert.Equal("tank:exit:arm arm:exit:tank", Step());
    }

    [Fact]
    public void Switching_ends_and_begins_contacts_and_who_is_off_stays_silent()
    {
        var zone = Make("zone", 0, 0, Layers.Default, Box(2, 2, trigger: true), new Ear());
        var car = Make("car", 0, 0, Layers.Player, new Body(), Circle(0.5f), new Ear());
        var shape = car.Get<CircleCollider>()!;
        // Takes the first enter out of the trace, since the cases start from a standing contact.
        Step();
        (string Name, Action Switch, string Heard)[] cases =
        [
            ("object off", () => car.SetActive(false), "zone:exit:car"),
            ("object on", () => car.SetActive(true), "zone:enter:car car:enter:zone"),
            ("off and on", () => { car.SetActive(false); car.SetActive(true); }, "zone:exit:car zone:enter:car car:enter:zone"),
            ("collider off", () => shape.Enabled = false, "zone:exit:car"),
            ("collider on", () => shape.Enabled = true, "zone:enter:car car:enter:zone"),
            ("body off", () => car.Get<Body>()!.Enabled = false, "zone:exit:car"),
            ("body on", () => car.Get<Body>()!.Enabled = true, "zone:enter:car car:enter:zone"),
            ("layer", () => car.Layer = Layers.PlayerFlickering, "zone:exit:car car:exit:zone zone:enter:car car:enter:zone"),
            ("layer that touches nothing", () => car.Layer = Layers.Inert, "zone:exit:car car:exit:zone"),
            ("back", () => car.Layer = Layers.Player, "zone:enter:car car:enter:zone"),
            ("growing goes on", () => shape.Radius = 0.9f, "zone:stay:car car:stay:zone"),
            ("scaled to nothing", () => zone.Transform.LocalScale = default, "zone:exit:car car:exit:zone"),
            ("and back", () => zone.Transform.LocalScale = Vector3.One, "zone:enter:car car:enter:zone"),
            ("destroyed", car.Destroy, "zone:exit:car"),
        ];
        // The cases run on the same two objects, each from the state the one before left, so their
        // order matters. A side whose object, collider or body was switched off is not told of the
        // exit; a change of layer or scale leaves both sides on, and both are told.
        foreach (var (name, act, heard) in cases)
        {
            act();
            // The name stands on both sides so that a failure shows which case it was.
            Assert.Equal($"{name}: {heard}", $"{name}: {Step()}");
        }
    }

    [Fact]
    public void A_shot_that_stops_behind_somebody_touches_him_no_more()
    {
        Make("car", 0, 0, Layers.Player, new Body(), Circle(0.5f), new Ear());
        var shot = Make("shot", 0, -2, Layers.EnemyShot, Circle(0.2f, trigger: true));
        Step();
        // The shot goes from y = -2 to 2 and ends 1.3 clear of the car, so the contact must be
        // found along the way, not at the end.
        Assert.Equal("car:enter:shot", Step(shot, y: 4));
        Assert.Equal("car:exit:shot", Step());
        Assert.Equal("", Step());
    }

    [Fact]
    public void A_shot_returned_by_its_first_contact_has_no_second_but_both_sides_hear_the_first()
    {
        Make("near", 1, 0, Layers.Enemy, Circle(0.3f), new Ear());
        Make("far", 1.8f, 0, Layers.Enemy, Circle(0.3f), new Ear());
        var shot = Make("shot", 0, 0, Layers.PlayerShot, Circle(0.1f, trigger: true), new Ear());
        // Whichever side hears first switches the shot off before the other side has been told.
        foreach (var ear in World.Scenes.FindAll<Ear>()) ear.OnHeard = (_, _) => shot.SetActive(false);
        Step();
        // One step over both of them, the nearer one counts.
        Assert.Equal("near:enter:shot shot:enter:near", Step(shot, 3));
        // The shot is off by now and stays silent; the enemy still gets its exit.
        Assert.Equal("near:exit:shot", Step());

        // Taken again elsewhere it has not flown there.
        shot.Transform.Position = default;
        // The way back from x = 3 to 0 leads over both enemies, but a place set while the shot is
        // off is a new start and not a path.
        shot.SetActive(true);
        Assert.Equal("", Step());
    }

    [Fact]
    public void Handlers_may_destroy_spawn_and_fail()
    {
        var mine = Make("mine", 0, 0, Layers.Default, Circle(1, trigger: true), new Ear(), new Ear());
        var ears = mine.Components.OfType<Ear>().ToArray();
        // An ear writes to the trace before it calls its handler, so the failing one still shows
        // up there, and the second ear must get its turn all the same.
        ears[0].OnHeard = (_, _) => throw new InvalidOperationException("broken fuse");
        ears[1].OnHeard = (_, contact) =>
        {
            Make("blast", 0, 0, Layers.Default, Circle(1, trigger: true), new Ear());
            contact.Other.Object.Destroy();
            mine.Destroy();
        };
        Make("car", 0, 0, Layers.Player, new Body(), Circle(0.5f), new Ear());
        // The car's own ear is missing because the second handler destroyed the car before its
        // side was told.
        Assert.Equal("mine:enter:car mine:enter:car", Step());
        Assert.Contains(World.Log.Lines, line => line.Text.Contains("broken fuse"));
        // The blast covers the same spot, but mine and car are both gone and leave it nothing to
        // touch.
        Assert.Equal("", Step());
    }

    [Fact]
    public void A_relay_passes_contacts_on_to_the_owner()
    {
        // The body and the ear sit on the tank, the shape on the turret below it, which has no ear
        // of its own.
        var tank = Make("tank", 0, 0, Layers.Enemy, new Body(), new Ear());
        var turret = new SceneObject("turret", tank.Transform) { Layer = Layers.Enemy };
        turret.Add(Circle(0.5f));
        turret.Add<ContactRelay>();
        Make("shot", 0, 0, Layers.PlayerShot, Circle(0.1f, trigger: true));
        Assert.Equal("tank:enter:shot", Step());
    }

    [Theory]
    [InlineData(Layers.PlayerShot, Layers.Enemy, true)]
    [InlineData(Layers.PlayerShot, Layers.Player, false)]
    [InlineData(Layers.PlayerShot, Layers.Default, false)]
    [InlineData(Layers.EnemyShot, Layers.PlayerShield, true)]
    [InlineData(Layers.EnemyShot, Layers.Construct, false)]
    [InlineData(Layers.Enemy, Layers.Enemy, true)]
    [InlineData(Layers.Player, Layers.SightBlock, false)]
    [InlineData(Layers.PlayerFlickering, Layers.Enemy, false)]
    [InlineData(Layers.Inert, Layers.Inert, false)]
    public void Layers_touch_as_the_table_says(int one, int other, bool touches)
    {
        // Each layer's mask must hold the other's bit, or a contact would depend on which side
        // asks.
        Assert.Equal(touches, (Layers.Touching(one) & Layers.Bit(other)) != 0);
        Assert.Equal(touches, (Layers.Touching(other) & Layers.Bit(one)) != 0);
    }
}
