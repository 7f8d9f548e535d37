/*
 * Tests when a layered particle effect ends, how it reports that, and when a pool takes it back.
 * MakeEffect builds a root with one layer below it, and the root goes on playing until that layer
 * has died too. The tests advance the loop by frames, 60 to the second, and then read Flying,
 * IsPlaying, the trace or the pool.
 */
namespace Drellix.Engine.Tests.Rendering;

public sealed class ParticleTests : WorldTest
{
    /// <summary>A burst of 5 that live 0.2 seconds; below it 10 a second for half a second, after a tenth.</summary>
    Particles MakeEffect(bool loop = false)
    {
        var root = new SceneObject("Effect");
        var below = new SceneObject("Smoke", root.Transform);
        // Emission ends at 0.1 + 0.5 = 0.6 seconds and the last particle dies by 0.7, long after
        // the root's burst is gone at 0.2.
        below.Add(new Particles { Rate = 10, Time = 0.5f, Delay = 0.1f, Life = 0.1f });
        var effect = (Particles)root.Add(new Particles { Burst = 5, Time = 0.1f, Life = 0.2f, Loop = loop });
        effect.Stopped += () => Trace.Add("stopped");
        return effect;
    }

    static Particles Smoke(Particles effect) => effect.Transform.Children[0].Object.Get<Particles>()!;

    [Fact]
    public void An_effect_ends_once_when_its_last_layer_has_died()
    {
        var effect = MakeEffect();
        World.Loop.Frames(2);
        Assert.Equal((5, 0), (effect.Flying.Length, Smoke(effect).Flying.Length));
        // Now 15 frames or 0.25 seconds have passed. The burst is dead, while 10 a second that
        // live 0.1 seconds leave about one in the air.
        World.Loop.Frames(13);
        Assert.Equal((0, 1), (effect.Flying.Length, Smoke(effect).Flying.Length));
        Assert.True(effect.IsPlaying);
        World.Loop.Frames(40);
        Assert.False(effect.IsPlaying);
        Assert.Equal("stopped", TakeTrace());
        effect.Play();
        World.Loop.Frames(2);
        Assert.Equal(5, effect.Flying.Length);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pool_takes_an_effect_back_when_it_has_ended(bool loop)
    {
        var pool = new SceneObject("Effects").Add<Pool>();
        var taken = pool.TakeEffect(MakeEffect(loop).Object, default, Quaternion.Identity);
        // At 0.5 seconds the lower layer still emits. At 1 second the effect is over, unless its
        // root loops.
        World.Loop.Frames(30);
        Assert.True(pool.HasOut(taken));
        World.Loop.Frames(30);
        Assert.Equal(loop, pool.HasOut(taken));
    }

    [Fact]
    public void A_pool_takes_a_loop_back_after_it_was_stopped()
    {
        var pool = new SceneObject("Effects").Add<Pool>();
        var taken = pool.TakeEffect(MakeEffect(loop: true).Object, default, Quaternion.Identity);
        World.Loop.Frames(60);
        taken.Get<Particles>()!.Stop();
        World.Loop.Frames(30);
        Assert.False(pool.HasOut(taken));
    }

    [Fact]
    public void A_stopped_loop_lets_what_flies_live_on()
    {
        var effect = MakeEffect(loop: true);
        World.Loop.Frames(100);
        Assert.True(effect.IsPlaying);
        effect.Stop();
        Assert.NotEqual(0, effect.Flying.Length);
        // These 0.25 seconds outlast the root's life of 0.2, and the trace may show only one stop.
        World.Loop.Frames(15);
        Assert.Equal((0, "stopped"), (effect.Flying.Length, TakeTrace()));
    }

    [Fact]
    public void Hiding_an_effect_ends_it_and_showing_it_plays_it_anew()
    {
        var effect = MakeEffect();
        World.Loop.Frames(2);
        effect.Object.SetActive(false);
        Assert.Equal(0, effect.Flying.Length);
        effect.Object.SetActive(true);
        World.Loop.Frames(2);
        // The empty trace shows that hiding ends the effect without raising Stopped.
        Assert.Equal((5, ""), (effect.Flying.Length, TakeTrace()));
    }
}
