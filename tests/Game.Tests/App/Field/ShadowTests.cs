/*
 * Checks the components that put shadows and hit areas on the ground, which lies at z = 0 with
 * height as negative z. One scene holds an object for each kind, and the tests move or switch its
 * owner, run a few frames and compare positions, scales and colours. Several of these components
 * refresh only every few frames and ride along with their parent in between, so the number of
 * frames in each test matters.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Tests.App.Field;

public sealed class ShadowTests : IDisposable
{
    readonly GameRun _game = new("""
        <Scene name="Battle">
          <Object name="Camera" at="0 0 -10"><Camera/></Object>
          <Object name="Flyer" at="3 4 -2">
            <Object name="Pinned" at="0 0 0.5"><ShadowProjector offset="1 0 -0.01"/></Object>
            <Object name="Scaled" scale="2"><Sprite colour="ink 50%"/> <ShadowHeightScaler curve="0 0, 1 1"/></Object>
          </Object>
          <Object name="Follower"><TranformShadowProjector target="#Flyer"/></Object>
          <Object name="Bullet" at="2 0 -1"><Object name="Hit"><ColliderProjector/> <CircleCollider/></Object></Object>
          <Object name="Enemy"><HealthSignals/>
            <Object name="Mortal"><EnemyShadowProjector/> <Shadow/></Object>
            <Object name="Lasting"><EnemyShadowProjector disappearWhenDie="false"/> <Shadow/></Object>
          </Object>
        </Scene>
        <Theme name="test"><colours>ink=000000</colours></Theme>
        """);

    readonly Transform _flyer;

    public ShadowTests()
    {
        _game.Open("Battle");
        _flyer = Find("Flyer");
    }

    public void Dispose() => _game.Dispose();

    Transform Find(string name) => _game.World.Scenes.Active.Root.Transform.FindDeep(name)!;

    void MoveOn(int frames) => _game.World.Loop.Frames(frames);

    [Fact]
    public void A_shadow_stays_on_the_ground_beside_its_owner()
    {
        var shadow = Find("Pinned");
        MoveOn(3);
        // Only x and y come from the owner: (3, 4) plus the offset (1, 0). The height is that of
        // the offset alone, however high the owner flies.
        Assert.True(shadow.Position.Approximately(new(4, 4, -0.01f)));
        _flyer.Position = new(5, 5, -8);
        MoveOn(3);
        // The offset counts once, not again with each refresh.
        Assert.True(shadow.Position.Approximately(new(6, 5, -0.01f)));
    }

    [Fact]
    public void A_shadow_does_not_sink_into_the_ground_below_what_comes_down()
    {
        var shadow = Find("Pinned");
        _flyer.MoveTo(new Vector3(3, 4, 0), 0.5f);
        var heights = new List<float>();
        for (int i = 0; i < 3; i++)
        {
            MoveOn(1);
            heights.Add(shadow.Position.Z);
        }
        // One of three frames in a row must show the exact ground height. If the shadow were
        // placed before the tween moves its owner, it would be off in all three.
        Assert.Contains(heights, height => MathF.Abs(height + 0.01f) < 1e-4f);
    }

    [Fact]
    public void A_follower_comes_down_with_the_third_step()
    {
        var follower = Find("Follower");
        follower.Object.SetActive(false);
        _flyer.Position = new(1, 2, -5);
        follower.Object.SetActive(true);
        // When switched on, the follower first takes the target's full position, height included.
        // Only the steps after that bring it down to the ground.
        Assert.Equal(new(1, 2, -5), follower.Position);
        _game.World.Loop.Steps(3);
        Assert.Equal(new(1, 2, -0.01f), follower.Position);
    }

    [Fact]
    public void A_shadow_shrinks_and_fades_with_height_and_starts_afresh()
    {
        var shadow = Find("Scaled");
        var sprite = shadow.Object.Get<Sprite>()!;
        _flyer.Position = new(0, 0, -4);
        MoveOn(1);
        // At height 4 the scale is 0.35 of the object's own 2, and the alpha 0.25 of the colour's
        // own 0.5.
        Assert.Equal(2 * 0.35f, shadow.LocalScale.X, 1e-5f);
        Assert.Equal(0.5f * 0.25f, sprite.Colour.A, 1e-5f);
        _flyer.Position = new(0, 0, -0.5f);
        MoveOn(1);
        // One frame after the drop to height 0.5 the scale is still the one for height 4.
        Assert.Equal(2 * 0.35f, shadow.LocalScale.X, 1e-5f);

        _flyer.Object.SetActive(false);
        _flyer.Object.SetActive(true);
        // Switching on again restores the values from the scene, so the factors do not pile up
        // from one use to the next.
        Assert.Equal((2, 0.5f), (shadow.LocalScale.X, sprite.Colour.A));
    }

    [Fact]
    public void A_bullet_is_hit_where_it_is_seen()
    {
        // The camera is at (0, 0, -10) and the bullet at (2, 0, -1), nine tenths of the way down
        // to the ground. The line of sight therefore lands at x = 2 / 0.9 = 2.22, and the hit area
        // sits 0.1 back along it towards the camera.
        var seen = new Vector3(2 / 0.9f, 0, 0);
        Assert.True(Find("Hit").Position.Approximately(seen - Vector3.Normalize(new(2, 0, 9)) * 0.1f));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void What_flies_is_hit_at_the_same_places_however_long_the_loading_and_a_pause_took(int idleFrames)
    {
        var (bullet, hit) = (Find("Bullet"), Find("Hit"));
        // Switching off and on starts the count of frames afresh. The idle frames pass no time and
        // must not count, or the hit area would follow earlier or later depending on idleFrames.
        bullet.Object.SetActive(false);
        Idle();
        bullet.Object.SetActive(true);
        var before = hit.Position;
        MoveOn(2);
        Idle();
        bullet.Position += Vector3.UnitY;
        MoveOn(2);
        // Until it follows, it stays beside the bullet.
        Assert.True(hit.Position.Approximately(before + Vector3.UnitY));
        MoveOn(1);
        // Now it is projected again: the bullet's move by 1 becomes about 1.1 on the ground, seen
        // from the camera.
        Assert.False(hit.Position.Approximately(before + Vector3.UnitY));

        void Idle()
        {
            for (int i = 0; i < idleFrames; i++) _game.World.Loop.Advance(0);
        }
    }

    [Fact]
    public void An_enemy_loses_its_shadow_until_it_lives_again()
    {
        var enemy = Find("Enemy").Object;
        var (mortal, lasting) = (Find("Mortal").Object.Get<Shadow>()!, Find("Lasting").Object.Get<Shadow>()!);
        // Health above zero leaves the shadow alone; at zero it goes, unless disappearWhenDie is
        // false.
        enemy.Container.Signals.Fire(new EnemyHealthChangeSignal { currentHealth = 1 });
        Assert.True(mortal.IsOn);
        enemy.Container.Signals.Fire(new EnemyHealthChangeSignal { currentHealth = 0 });
        Assert.Equal((false, true), (mortal.IsOn, lasting.IsOn));
        enemy.SetActive(false);
        enemy.SetActive(true);
        Assert.True(mortal.IsOn);
    }

    /// <summary>
    /// Declares the signal in the enemy's container, through which the test fires it. The scene
    /// text names this class, so both must be renamed together.
    /// </summary>
    sealed class HealthSignals : InstallerComponent
    {
        public override void Install(Container container) => container.Signals.Declare<EnemyHealthChangeSignal>();
    }
}
