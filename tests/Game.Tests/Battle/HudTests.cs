/*
 * Checks what the player sees over a battle: damage numbers, signs at the edge of the picture,
 * vehicle cards, skill buttons, boss bars and the lines of power-ups. Some tests call the placing
 * classes (TextPlaces, SignFrame) directly with plain numbers. The others build a BattleRun, let
 * game time pass with Run or Drive, cause something by a hit, signal or click, and read the
 * resulting labels, areas and alphas from the scene. The seconds passed to Run matter, as many
 * rules tested here depend on how long ago something happened. The helpers at the end make fallen
 * enemies, signs, ground positions and extra vehicles for several tests.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class HudTests
{
    /// <summary>
    /// Gives the label text of each damage text in the scene, in the order in which FindAll returns
    /// them. A test that does not mean to check that order has to sort the result.
    /// </summary>
    static string[] Numbers(BattleRun battle) => [.. battle.World.Scenes.FindAll<UITextDamage>().Select(static text => text.Object.GetBelow<Label>()!.Text)];

    /// <summary>
    /// The wanted point (30, -100) lies inside the squad's area, so Find has to move each text out
    /// of it as well as away from its neighbours.
    /// </summary>
    [Fact]
    public void Numbers_keep_clear_of_each_other_and_of_the_squad()
    {
        var places = new TextPlaces();
        var squad = new Area(new Vector2(-96, -236), new Vector2(96, 56));
        var shown = new List<Vector2>();
        for (int i = 0; i < 20; i++)
        {
            // The calls are 0.06 seconds apart, so the three places compared below were given out
            // within the last 0.18 seconds.
            var place = places.Find(new Vector2(30, -100), new Vector2(70, 50), squad, now: i * 0.06);
            foreach (var other in shown.TakeLast(3))
            {
                var way = Vector2.Abs(place - other);
                // It is enough to be clear on one axis. The gaps asked for are wider than the text
                // of 70 by 50: 104 across or 54 upwards.
                Assert.True(way.X >= 104 || way.Y >= 54, $"{place} touches {other}.");
            }
            Assert.False(squad.Contains(place));
            shown.Add(place);
        }
    }

    [Fact]
    public void What_the_squad_loses_and_gains_stands_in_lines_beside_its_bar()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        // A default position will do here, as texts of these three damage types are expected
        // beside the squad's bar.
        UITextDamageManager.Instance.ShowText(60, true, default, DamageType.PlayerHit, 0);
        UITextDamageManager.Instance.ShowText(60, true, "+", "", default, DamageType.PlayerHealing);
        UITextDamageManager.Instance.ShowText("Damage +20%", default, DamageType.PowerUp);
        battle.Run(0.3f);
        var bar = OwnHealthPlace.BarOf(battle.Squad.Transform, battle.World.Scenery.Cameras.Main!);
        // Sorted from top to bottom, so that the pairs further down give positive distances and
        // the expected order is the order of the calls.
        var labels = battle.World.Scenes.FindAll<UITextDamage>().Select(static text => text.Object.GetBelow<Label>()!)
            .OrderByDescending(static label => label.Rect.Centre.Y).ToArray();
        Assert.Equal(["-60", "+60", "Damage +20%"], labels.Select(static label => label.Text));
        // Centre minus half the text's width is its left edge. Comparing that edge and not the
        // centre makes short and long texts line up alike, 5 to 30 units right of the bar.
        Assert.All(labels, label => Assert.InRange(label.Rect.Centre.X - label.TextSize.X / 2, bar.Max.X + 5, bar.Max.X + 30));
        Assert.All(labels.Zip(labels.Skip(1)), static pair => Assert.InRange(pair.First.Rect.Centre.Y - pair.Second.Rect.Centre.Y, 30, 50));
    }

    [Fact]
    public void Hits_beside_the_squad_leave_its_own_loss_legible()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        UITextDamageManager.Instance.ShowText(6000, true, default, DamageType.PlayerHit, 0);
        battle.Run(0.2f);
        var loss = battle.World.Scenes.FindAll<UITextDamage>().Single();
        // Canvas positions count from the middle of the picture and ScreenToPlane counts from its
        // corner, hence the added half screen. The hit is aimed 70 units below the middle of the
        // loss, close enough for the two to get in each other's way.
        var place = battle.World.Scenery.Cameras.Main!.ScreenToPlane(Covered(loss).Centre + UIRect.Screen / 2 - new Vector2(0, 70), 0)!.Value;
        UITextDamageManager.Instance.ShowText(700, true, place, DamageType.Normal, 0);
        battle.Run(0.02f);
        var hit = battle.World.Scenes.FindAll<UITextDamage>().Single(text => text != loss);
        Assert.False(Covered(hit).Touches(Covered(loss)), $"{Covered(hit)} touches {Covered(loss)}.");

        static Area Covered(UITextDamage text)
        {
            // The middle comes from the label, but the extent from the text's own Size.
            var (centre, half) = (text.Object.GetBelow<Label>()!.Rect.Centre, text.Size / 2);
            return new Area(centre - half, centre + half);
        }
    }

    /// <summary>
    /// Hits on one body add up whatever their type: 100 + 50 + 20 = 170, with 0.1 seconds after
    /// each. After a further 0.35 seconds the next hit begins a new number at 30, and the old one
    /// must be gone by then.
    /// </summary>
    [Fact]
    public void A_body_has_one_number_at_a_time_whatever_hits_it()
    {
        using var battle = new BattleRun();
        var place = battle.Squad.Transform.Position + new Vector3(0, 8, 0);
        Hit(100, DamageType.Normal);
        Hit(50, DamageType.Critical);
        Hit(20, DamageType.Normal);
        Assert.Equal(["170"], Numbers(battle));
        battle.Run(0.35f);
        Hit(30, DamageType.Normal);
        Assert.Equal(["30"], Numbers(battle));

        void Hit(float damage, DamageType type)
        {
            // The body is passed along, so the number belongs to it and not just to the spot.
            UITextDamageManager.Instance.ShowText(damage, true, place, type, 0, body: battle.Level);
            battle.Run(0.1f);
        }
    }

    [Fact]
    public void Who_comes_back_from_his_pool_has_a_number_of_his_own()
    {
        using var battle = new BattleRun();
        var template = battle.World.Content.Template("Rifleman")!;
        Hit(100, up: 6);
        Hit(50, up: 12);
        // Sorted as text, "100" comes before "50", because "1" comes before "5".
        Assert.Equal(["100", "50"], Numbers(battle).Order());

        void Hit(float damage, float up)
        {
            var place = battle.Squad.Transform.Position + new Vector3(0, up, 0);
            // The man before has already been given back, so the pool may hand out the same object
            // again. Only 0.1 seconds lie between the two hits, a gap at which hits on one body
            // would otherwise add up to 150.
            var man = PoolServices.SpawnEnemy(template, place).Object.Get<BaseEnemy>()!;
            UITextDamageManager.Instance.ShowText(damage, true, place, DamageType.Normal, 0, man);
            battle.Run(0.1f);
            PoolServices.DeSpawnEnemy(man.Object);
        }
    }

    [Fact]
    public void Numbers_stay_whole_at_the_edges_of_the_picture()
    {
        var half = UIRect.Screen / 2;
        // The wanted point is 5 units from the upper right corner, where a text of 110 by 62 would
        // reach out of the picture on both axes.
        var place = new TextPlaces { Bars = 112 }.Find(new Vector2(half.X - 5, half.Y - 5), new Vector2(110, 62), default, now: 0);
        // Half the size is 55 by 31. The height also includes 80 units of room above the text and
        // must end more than 100 units below the upper edge.
        Assert.True(place.X + 55 <= half.X && place.Y + 31 + 80 < half.Y - 100, $"{place} is too near to the edge.");
    }

    [Fact]
    public void A_number_that_counts_on_at_the_edge_stays_whole()
    {
        using var battle = new BattleRun();
        var camera = battle.World.Scenery.Cameras.Main!;
        // The loop below moves this point right in steps of 0.1 until it is at most 10 canvas
        // units from the right edge.
        var place = battle.Squad.Transform.Position;
        while (camera.WorldToCanvas(place).X < UIRect.Screen.X / 2 - 10) place.X += 0.1f;
        for (int i = 0; i < 3; i++)
        {
            // The first hit shows one digit and the sum 7 + 400000 + 400000 = 800007 shows six.
            // The text widens after its place was chosen, so the place has to be corrected as it
            // grows.
            UITextDamageManager.Instance.ShowText(i == 0 ? 7 : 400_000, true, place, DamageType.Normal, 0);
            battle.Run(0.05f);
        }
        var label = battle.World.Scenes.FindAll<UITextDamage>().Single().Object.GetBelow<Label>()!;
        Assert.Equal("800007", label.Text);
        Assert.True(label.Rect.Centre.X + label.TextSize.X / 2 <= UIRect.Screen.X / 2, $"It ends at {label.Rect.Centre.X + label.TextSize.X / 2}.");
    }

    [Theory]
    [InlineData(0, false, "")]
    [InlineData(5, true, "0")]
    public void A_hit_without_damage_has_a_number_only_when_a_guard_has_kept_it_off(float damage, bool isGuarded, string expected)
    {
        using var battle = new BattleRun();
        var soldier = battle.Put("Rifleman", battle.Squad.Transform.Position.X, battle.Squad.Transform.Position.Y + 8);
        if (isGuarded) soldier.Guard();
        soldier.TakeDamage(new DamageInfo(damage, 0, WMGunType.Neutral));
        // Read straight after the hit, with no time run in between, so a number has to exist as
        // soon as TakeDamage returns.
        Assert.Equal(expected, string.Join(" ", Numbers(battle)));
    }

    [Fact]
    public void No_number_stands_below_a_card()
    {
        var card = new Area(new Vector2(-512, -220), new Vector2(-336, -44));
        var places = new TextPlaces();
        places.Controls.Add(card);
        var size = new Vector2(110, 62);
        for (int i = 0; i < 6; i++)
        {
            // The wanted heights run from -130 down to -230. The first five points lie on the card
            // and the last one 10 units below it. The calls are a second apart.
            var place = places.Find(new Vector2(-420, -130 - i * 20), size, default, now: i);
            // The tested area reaches 80 units above the text, so a place just under the card
            // fails as well.
            Assert.False(new Area(place - size / 2, place + size / 2 + new Vector2(0, 80)).Touches(card), $"{place} is below the card.");
        }
    }

    /// <summary>
    /// A point a whole screen height above the middle is half a screen beyond the upper edge. It
    /// must stay out there, while a point just inside the edge is pulled in until its text is
    /// whole.
    /// </summary>
    [Fact]
    public void What_happens_far_above_the_picture_is_not_told_in_it() =>
        Assert.True(new TextPlaces().Find(new Vector2(0, UIRect.Screen.Y), new Vector2(110, 62), default, now: 0).Y > UIRect.Screen.Y / 2);

    [Fact]
    public void A_word_stays_over_whom_it_is_about()
    {
        var places = new TextPlaces();
        // These two texts take the heights around the wanted point, so the wide text that follows
        // has to give way.
        foreach (float height in new[] { 100, 170 }) places.Find(new Vector2(0, height), new Vector2(70, 50), default, now: 0);
        // It may move up or down but not sideways, so X stays exactly 0.
        Assert.Equal(0, places.Find(new Vector2(0, 100), new Vector2(250, 56), default, now: 0).X);
    }

    /// <summary>Longsight's skill holds the cards as well, and lets go of them on the way to the boss.</summary>
    [Fact]
    public void Nobody_takes_over_on_the_way_to_a_boss()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER, VehicleConstants.JEEP, []);
        var squad = run.Battle.World.Project.Resolve<SquadStats>();
        // Cards refuse a swap in the first seconds of a battle. Without this wait the key could
        // fail for that reason and not because of the level's state.
        run.Battle.Run(3);
        run.PressSkill();
        run.Battle.Level.State = LevelState.FacingBoss;
        // Long enough for the skill to let go of the cards, so that what still holds them below is
        // the state FacingBoss.
        run.Battle.Run(4);
        // Slots count from 0, so the key 2 asks for slot 1.
        run.Battle.Drive(Key.D2, 0.2f);
        Assert.Equal(0, squad.CurrentSlot);
        run.Battle.Level.State = LevelState.StartedBossFight;
        // The same key press now works. This shows that the refusal above came from the state and
        // not from a missing vehicle or a dead key.
        run.Battle.Drive(Key.D2, 0.2f);
        Assert.Equal(1, squad.CurrentSlot);
    }

    /// <summary>
    /// No body is passed here, so the spot decides. Two hits on the same spot make 20 + 20 = 40,
    /// and the one 5 units to the side gets its own 20.
    /// </summary>
    [Fact]
    public void Quick_hits_on_one_spot_count_on_in_one_number()
    {
        using var battle = new BattleRun();
        var place = battle.Squad.Transform.Position + new Vector3(0, 8, 0);
        Hit(place);
        Hit(place);
        Hit(place + new Vector3(5, 0, 0));
        Assert.Equal(["40", "20"], Numbers(battle));
        battle.Run(0.4f);
        Hit(place);
        Assert.Contains("20", Numbers(battle));

        void Hit(Vector3 at)
        {
            UITextDamageManager.Instance.ShowText(20, true, at, DamageType.Normal, 0);
            battle.Run(0.05f);
        }
    }

    [Fact]
    public void Hits_on_one_body_count_on_in_one_number_while_it_drives()
    {
        using var battle = new BattleRun();
        var driver = battle.Put("ArsenalTarget", 10, 20);
        for (int i = 0; i < 3; i++)
        {
            driver.TakeDamage(new DamageInfo(20, 0, WMGunType.Neutral));
            // The target moves 2 units after each hit, so hits joined by position alone could fall
            // apart into several numbers.
            driver.Transform.Position += new Vector3(2, 0, 0);
            battle.Run(0.1f);
        }
        Assert.Single(Numbers(battle));
    }

    [Fact]
    public void Quick_repairs_count_on_in_one_number_while_the_squad_drives()
    {
        using var battle = new BattleRun();
        var squad = battle.Squad.Get<PlayerCombat>()!;
        // Opens a gap of 90, so that three repairs of 20 fit in without reaching full health. The
        // second that follows lets the number of this loss disappear.
        squad.TakeDamage(new DamageInfo(90, 0, WMGunType.Neutral));
        battle.Run(1);
        for (int i = 0; i < 3; i++)
        {
            squad.Healing(20, 0, isExtra: false, includeFX: false);
            battle.Drive(Key.W, 0.15f);
        }
        // Three repairs, 0.15 seconds apart, make one number: 20 + 20 + 20 = 60.
        Assert.Equal(["+60"], Numbers(battle));
        // Fills the health up. The next repair then has nothing to restore and must not show a
        // number.
        squad.Healing(1000, 0, isExtra: false, includeFX: false);
        battle.Run(1);
        squad.Healing(20, 0, isExtra: false, includeFX: false);
        Assert.Empty(Numbers(battle));
    }

    [Fact]
    public void A_hail_of_hits_on_the_squad_counts_on_in_one_number()
    {
        using var battle = new BattleRun();
        for (int i = 0; i < 3; i++) Hit(24.4f);
        // The exact sum is 3 × 24.4 = 73.2, which is shown rounded up as 74. Rounding each hit
        // first would give 72 or 75, so the fractions have to be kept while counting.
        Assert.Equal(["-74"], Numbers(battle));
        battle.Run(1);
        Assert.Empty(Numbers(battle));
        Hit(10);
        Assert.Equal(["-10"], Numbers(battle));

        void Hit(float damage)
        {
            UITextDamageManager.Instance.ShowText(damage, true, default, DamageType.PlayerHit, 0);
            battle.Run(0.2f);
        }
    }

    /// <summary>
    /// The frame reaches 440 to each side, 704 up and 420 down. Towards (-2000, -2000) the lower
    /// edge is met first, at (-420, -420). With a negative depth the target is behind the camera
    /// and its direction is turned round, so (-2000, 0) gives the right edge.
    /// </summary>
    [Theory]
    [InlineData(2000, 0, 10, 440, 0, 0)]
    [InlineData(0, 3000, 10, 0, 704, 90)]
    [InlineData(-2000, -2000, 10, -420, -420, 225)]
    [InlineData(-2000, 0, -10, 440, 0, 0)]
    public void An_arrow_stands_at_the_edge_towards_its_target(float x, float y, float depth, float toX, float toY, float angle)
    {
        var (place, turned) = OffScreenIndicatorCore.GetArrowIndicatorPositionAndAngle(new Vector3(x, y, depth), new SignFrame(440, 704, 420));
        // Both coordinates and the angle are rounded to whole numbers, so small errors of the
        // trigonometry do not count.
        Assert.Equal((toX, toY), (MathF.Round(place.X), MathF.Round(place.Y)));
        Assert.Equal(angle, MathF.Round(turned));
    }

    [Theory]
    [InlineData(0, 704)]
    [InlineData(-430, -420)]
    [InlineData(440, 690)]
    public void Signs_towards_one_place_stand_side_by_side_on_the_frame(float x, float y)
    {
        var frame = new SignFrame(440, 704, 420);
        // Settle enters each place it gives out in this list and reads it on the next call. The
        // signs know of each other only through it.
        List<float> taken = [];
        // ToArray runs the query once. Walking through it again without that would settle further
        // signs.
        var places = Enumerable.Range(0, 4).Select(_ => frame.Settle(new Vector2(x, y), taken, 156)).ToArray();
        // The first sign finds the list empty and so gets exactly the place it asked for.
        Assert.Equal(new Vector2(x, y), places[0]);
        Assert.All(places, place => Assert.True(MathF.Abs(place.X) == 440 || place.Y is 704 or -420, $"{place} left the frame."));
        // Goes through each pair once, six for four signs. The limit is 156 / 1.5 = 104, because
        // the spacing is measured along the frame and a corner shortens the straight distance: 78
        // along each side is about 110 across.
        foreach (var (one, other) in places.SelectMany((place, i) => places.Skip(i + 1).Select(next => (place, next))))
            Assert.True(Vector2.Distance(one, other) > 156 / 1.5f, $"{one} touches {other}.");
    }

    [Theory]
    [InlineData(0, -430)]
    [InlineData(60, -300)]
    [InlineData(0, -740)]
    public void A_sign_towards_what_is_behind_the_squad_does_not_cover_it(float x, float y)
    {
        var squad = new Area(new Vector2(x - 110, y - 136), new Vector2(x + 110, y + 110));
        // Tries a place below, at and above the squad's own height, as the sign may have to step
        // aside in different directions.
        foreach (float height in new[] { y - 60, y, y + 60 })
        {
            var place = SignFrame.Beside(squad, new Vector2(x, height));
            // The half size of 36 by 82 covers the sign together with its text.
            Assert.False(new Area(place - new Vector2(36, 82), place + new Vector2(36, 82)).Touches(squad), $"{place} covers the squad.");
            // The lower limit keeps 82 units of room above the bottom of the picture, even when
            // the squad's area reaches below it, as with y = -740.
            Assert.InRange(place.Y, 82 - UIRect.Screen.Y / 2, UIRect.Screen.Y / 2);
        }
    }

    [Fact]
    public void No_sign_stands_before_a_gate()
    {
        var frame = new SignFrame(440, 704, 420);
        List<float> taken = [];
        // Must come before Settle, since the free stretch is entered in the same list that Settle
        // reads.
        frame.KeepFree(4, taken, 156);
        // A sign on the left or right side of the frame has X = ±440 and passes too. Only the
        // middle of the upper edge is closed to signs.
        for (int i = 0; i < 3; i++) Assert.True(MathF.Abs(frame.Settle(new Vector2(10, 704), taken, 156).X) >= 390);
    }

    /// <summary>
    /// At each of these points a sign with its text would touch at least one of the controls, so
    /// each case forces a move. For example, (440, 600) reaches up to 682 and the counter begins at
    /// 636.
    /// </summary>
    [Theory]
    [InlineData(440, 704)]
    [InlineData(300, 704)]
    [InlineData(440, 600)]
    [InlineData(-440, -380)]
    [InlineData(-300, -420)]
    [InlineData(0, 704)]
    public void No_sign_stands_below_the_controls(float x, float y)
    {
        var frame = new SignFrame(440, 704, 420);
        Area count = new(new(310, 636), new(510, 764)), stick = new(new(-484, -560), new(-148, -224));
        Area banner = new(new(-280, 688), new(280, 812));
        Area[] parts = [count, banner, new(new(-512, -220), new(-336, -44)), new(new(-512, -432), new(-336, -256)), stick];
        List<float> taken = [];
        // The controls have to be entered before the sign is settled, and with the same width of
        // 126.
        foreach (var part in parts) frame.KeepFree(part, taken, 126);
        var place = frame.Settle(new Vector2(x, y), taken, 126);
        // Its text stands above or below it.
        var withText = new Vector2(36, 82);
        var sign = new Area(place - withText, place + withText);
        Assert.DoesNotContain(parts, part => part.Touches(sign));
    }

    [Fact]
    public void A_sign_towards_a_boss_ahead_stands_wholly_below_his_plate()
    {
        var plate = new Area(new(-512, 772), new(380, 932));
        // The plate begins at 772 and the frame would end at 759, so a sign there would reach into
        // the plate. Under lowers the upper edge so far that the sign's middle stays at least 72
        // below the plate, at 700 or less.
        var place = new SignFrame(440, 759, 477).Under(plate).Meet(new Vector2(0, 2000));
        Assert.InRange(place.Y, 600, plate.Min.Y - 72);
    }

    [Fact]
    public void What_the_squad_carries_comes_and_goes_with_the_stick()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var carried = (UIRect)battle.World.Scenes.FindFirst<BuffItemList>()!.Transform.Parent!;
        Assert.Equal(1, carried.Alpha);
        // Setting the state is enough. The alpha is read with no time run in between, so the
        // change has to happen at once and not as a fade.
        battle.Level.State = LevelState.FacingBoss;
        Assert.Equal(0, carried.Alpha);
        battle.Level.State = LevelState.StartedBossFight;
        Assert.Equal(1, carried.Alpha);
    }

    [Theory]
    [InlineData("WarnCircle")]
    [InlineData("TrialStander")]
    [InlineData("AcidGround")]
    [InlineData("EmpGround")]
    public void A_sign_grows_pale_over_a_mark_of_danger_or_a_shot(string danger)
    {
        using var battle = new BattleRun();
        battle.Run(2);
        var sign = MakeSign(battle);
        Assert.Equal(1, sign.Alpha);
        var mark = battle.World.Content.Make(danger, battle.Level.Transform)!;
        mark.Transform.Position = Below(battle, sign);
        // The sign fades over time, so some must pass before the paler value of 0.4 is reached.
        // The same goes for the way back to 1.
        battle.Run(0.5f);
        Assert.Equal(0.4f, sign.Alpha, 0.01f);
        mark.SetActive(false);
        battle.Run(1);
        Assert.Equal(1, sign.Alpha);
    }

    /// <summary>A lane reaches far from where it begins.</summary>
    [Theory]
    [InlineData("WarnLane", 1)]
    [InlineData("EnemyLaserLook", 18)]
    [InlineData("EnemyLaserLook", 32)]
    public void A_lane_of_danger_is_seen_through_the_sign_above_it(string look, float length)
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var sign = MakeSign(battle);
        var place = Below(battle, sign);
        var lane = battle.World.Content.Make(look)!.Transform;
        // The length of a lane is its scale along Z, and the other two axes stay as the template
        // has them.
        lane.LocalScale = lane.LocalScale with { Z = length };
        // The lane begins 9 units above the covered place and points down at it. A check of its
        // origin alone would miss it, so its whole length has to count.
        lane.Place(place + new Vector3(0, 9, 0), Heading.OfUnit(new Vector3(0, -1, 0)));
        battle.Run(0.3f);
        Assert.Equal(0.4f, sign.Alpha, 0.01f);
        // Moved 8 units aside, the lane still runs past but no longer below the sign.
        lane.Position += new Vector3(-8, 0, 0);
        battle.Run(0.4f);
        Assert.Equal(1, sign.Alpha);
    }

    [Fact]
    public void An_enemy_is_seen_through_the_sign_above_it()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var sign = MakeSign(battle);
        Assert.Equal(1, sign.Alpha);
        var place = Below(battle, sign);
        var enemy = battle.Put("Rifleman", place.X, place.Y);
        battle.Run(0.3f);
        Assert.Equal(0.4f, sign.Alpha, 0.01f);
        enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.Run(0.3f);
        Assert.Equal(1, sign.Alpha);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_skill_stands_in_its_corner_with_the_repair_inwards_of_it(bool isLeft)
    {
        using var battle = new BattleRun();
        var skills = battle.World.Scenes.FindFirst<VehicleSkillUI>()!;
        skills.SetSkillPosition(isLeft);
        // Positions are measured from the middle of the picture, so a negative X is the left half
        // and a smaller absolute X is further inwards.
        float skill = ((UIRect)skills.Transform.FindDeep("skill")!).Centre.X, repair = ((UIRect)skills.Transform.FindDeep("heal")!).Centre.X;
        Assert.Equal(isLeft, skill < 0);
        Assert.True(MathF.Abs(repair) < MathF.Abs(skill), $"The skill is at {skill}, the repair at {repair}.");
    }

    [Fact]
    public void Buttons_grow_pale_over_the_squad_but_not_over_plain_enemies()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var button = (UIRect)battle.World.Scenes.FindFirst<VehicleSkillUI>()!.Skill.Transform;
        var place = Below(battle, button);
        // The same enemy turns a sign pale in the test above, but a button has to stay fully
        // visible over it.
        battle.Put("Rifleman", place.X, place.Y);
        battle.Run(0.3f);
        Assert.Equal(1, button.Alpha);
        // Moves the button over the squad, so that the squad does not have to drive below it.
        button.Position = battle.World.Scenery.Cameras.Main!.WorldToCanvas(battle.Squad.Transform.Position);
        battle.Run(0.3f);
        Assert.InRange(button.Alpha, 0.1f, 0.2f);
        // The visible strength of the key is its own alpha times that of the button. With the
        // button at 0.2 the key needs an alpha above 3.5, so it has to make up for its parent.
        Assert.True(button.Alpha * ((UIRect)button.Find("keyCap")!).Alpha > 0.7f, "Its key is pale, too.");
    }

    [Fact]
    public void A_high_damage_of_the_squad_hides_neither_it_nor_its_bar()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        UITextDamageManager.Instance.ShowText(987_654, true, default, DamageType.PlayerHit, 0);
        battle.Run(0.3f);
        var squad = OwnHealthPlace.SquadWithBar(battle.Squad.Transform, battle.World.Scenery.Cameras.Main!);
        var number = battle.World.Scenes.FindAll<UITextDamage>().Single().Object.GetBelow<Label>()!;
        // The left edge is checked, so a number of six digits has to grow to the right, away from
        // the squad, and not to both sides of its middle.
        Assert.InRange(number.Rect.Centre.X - number.TextSize.X / 2, squad.Max.X - 5, squad.Max.X + 20);
    }

    /// <summary>
    /// At (0.6, -2.2) the danger is already about 2.3 units from the squad, so it is the bar that
    /// makes its sign move. At (4, 3) nothing covers it and the sign stays.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0.6f, -2.2f, true)]
    [InlineData(4, 3, false)]
    public void The_sign_of_a_danger_steps_out_from_below_the_squad_and_its_bar(float x, float y, bool isCovered)
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var place = battle.Squad.Transform.Position + new Vector3(x, y, 0);
        var mark = battle.World.Content.Make("LightningMark", battle.Level.Transform)!.Transform;
        mark.Position = place;
        battle.Run(0.3f);
        var sign = mark.Object.GetBelow<SignInSight>()!.Transform.Position;
        var camera = battle.World.Scenery.Cameras.Main!;
        // More than 0.5 units counts as having stepped out. The next line limits the step to 2.2,
        // so that the sign still belongs to its danger.
        Assert.Equal(isCovered, Vector2.Distance(sign.Flat(), place.Flat()) > 0.5f);
        Assert.InRange(Vector2.Distance(sign.Flat(), place.Flat()), 0, 2.2f);
        Assert.False(OwnHealthPlace.BarOf(battle.Squad.Transform, camera).Contains(camera.WorldToCanvas(sign).Flat()));
        Assert.True(Vector2.Distance(sign.Flat(), battle.Squad.Transform.Position.Flat()) > 1.5f);
    }

    [Fact]
    public void Of_marks_that_lie_across_each_other_the_next_to_strike_shows_its_sign()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var marks = new List<SceneObject>();
        // The marks begin 0.1 seconds apart, so the first is the next to strike. Those at 2, 4 and
        // 5 lie across each other and the one at 12 stands apart.
        foreach (float x in new[] { 2f, 4, 5, 12 })
        {
            var mark = battle.World.Content.Make("WarnCircle", battle.Level.Transform)!;
            mark.Transform.Position = new Vector3(x, 20, 0);
            marks.Add(mark);
            battle.Run(0.1f);
        }
        Assert.Equal([true, false, false, true], Shown());
        marks[0].SetActive(false);
        battle.Run(0.1f);
        // With the first mark gone, the one at 4 becomes the next to strike and shows its sign.
        // The one at 5 stays hidden.
        Assert.Equal([true, false, true], Shown());

        // A hidden sign is still there but has a tint with alpha 0. Marks that are switched off
        // are left out, so the list gets shorter.
        bool[] Shown() => [.. marks.Where(static mark => mark.IsActive).Select(static mark => Tinting.Get(mark.Transform.FindDeep("Sign")!).A > 0)];
    }

    [Fact]
    public void A_sign_is_whole_while_a_lesson_stops_the_game()
    {
        using var battle = new BattleRun();
        battle.Run(0.5f);
        var sign = MakeSign(battle);
        var place = Below(battle, sign);
        battle.Put("Rifleman", place.X, place.Y);
        battle.Run(0.3f);
        Assert.NotEqual(1, sign.Alpha);
        // Game time stands still from here on while the enemy remains below the sign. The sign
        // must come back all the same, so its fade cannot depend on scaled time.
        battle.World.Time.Scale = 0;
        battle.Run(0.3f);
        Assert.Equal(1, sign.Alpha);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-3)]
    public void The_note_about_a_prisoner_stands_beside_the_cards(float behind)
    {
        // The second vehicle is needed for Buttons[1] to have a card that the note could run into.
        using var battle = new BattleRun(AddSecondVehicle);
        battle.Run(0.5f);
        var card = (UIRect)battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Transform;
        var place = Below(battle, card);
        var prisoner = battle.World.Content.Make("FreedPrisoner", battle.Level.Transform)!;
        prisoner.Get<Prisoner>()!.MoveOutFromPrison(0, place + new Vector3(0, behind, 0));
        battle.Run(3);
        var note = (UIRect)battle.World.Scenes.FindFirst<BesideControls>()!.Transform;
        Assert.False(note.CanvasArea.Touches(card.CanvasArea), $"{note.CanvasArea} is below the card.");
        // Stepping aside must not push the note out over the left edge of the picture.
        Assert.True(note.CanvasArea.Min.X >= -UIRect.Screen.X / 2);
    }

    [Fact]
    public void The_squad_is_seen_through_a_wreck()
    {
        using var battle = new BattleRun();
        var tank = Fell(battle, "LightTank");
        battle.Run(0.2f);
        var looks = tank.Transform.Find("RotateBody/Wreck")!.Object.GetAllBelow<Mesh>();
        // Assert.All passes on an empty list, so this line makes sure that there are meshes to
        // check.
        Assert.NotEmpty(looks);
        Assert.All(looks, look => Assert.True(look.Opens));
    }

    [Fact]
    public void The_squad_is_seen_through_a_fallen_soldier_until_he_comes_back()
    {
        using var battle = new BattleRun();
        var soldier = Fell(battle, "HeavyTrooper");
        Assert.All(soldier.Looks, look => Assert.True(look.Opens));
        // Switching off and on stands for the way through the pool. The see-through look of the
        // fallen must not stay with the next use.
        soldier.Object.SetActive(false);
        soldier.Object.SetActive(true);
        Assert.All(soldier.Looks, look => Assert.False(look.Opens));
    }

    [Fact]
    public void The_cards_of_the_squad_hear_the_finger()
    {
        using var battle = new BattleRun(AddSecondVehicle);
        var card = battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1];
        var top = battle.World.UI.TopAt(((UIRect)card.Transform).Centre);
        // The topmost control at the card's middle may be a child of the card, so its owner is
        // looked up above it. If nothing is hit, top is null and the check fails.
        Assert.Same(card, top?.Object.GetAbove<SwappableButton>());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_single_card_stands_beside_the_buttons(bool isLeft)
    {
        using var battle = new BattleRun(AddSecondVehicle);
        battle.Signals.Fire(new ChangeSideButtonSignal { isLeft = isLeft });
        battle.Run(0.1f);
        var card = ((UIRect)battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Transform).CanvasArea;
        var repair = ((UIRect)battle.World.Scenes.FindFirst<VehicleSkillUI>()!.Transform.Find("heal")!).CanvasArea;
        // With isLeft the card stands to the left of the repair button, otherwise to its right.
        // The gap is measured between the facing edges, and a negative value would mean that they
        // overlap.
        Assert.InRange(isLeft ? repair.Min.X - card.Max.X : card.Min.X - repair.Max.X, 0, 30);
    }

    [Fact]
    public void A_swap_makes_the_next_one_wait()
    {
        using var battle = new BattleRun(AddSecondVehicle);
        var area = battle.World.Scenes.FindFirst<SwapArea>()!;
        var squad = battle.World.Project.Resolve<SquadStats>();
        // Clicked at the very start of the battle, when the cards still refuse a swap.
        area.Buttons[1].Click();
        Assert.Equal(0, squad.CurrentSlot);

        battle.Run(3.1f);
        area.Buttons[1].Click();
        Assert.Equal(1, squad.CurrentSlot);
        battle.Run(1);
        // The card of the vehicle on the field is hidden, so the way back goes through Buttons[0].
        Assert.False(area.Buttons[1].Object.IsActive);
        // One second after the swap is too early. With the 4.2 seconds below it is 5.2 in all,
        // which is enough.
        area.Buttons[0].Click();
        Assert.Equal(1, squad.CurrentSlot);

        battle.Run(4.2f);
        area.Buttons[0].Click();
        Assert.Equal(0, squad.CurrentSlot);
    }

    [Fact]
    public void A_lost_vehicle_cannot_take_over()
    {
        using var battle = new BattleRun(AddSecondVehicle);
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // Gives the other vehicle time to come onto the field by itself, so slot 1 is current
        // before the click.
        battle.Run(6);
        var card = battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[0];
        card.Click();
        Assert.Equal((SwapState.Disable, 1), (card.State, battle.World.Project.Resolve<SquadStats>().CurrentSlot));
    }

    [Fact]
    public void Whoever_taps_a_card_as_his_vehicle_is_lost_drives_one_vehicle()
    {
        using var battle = new BattleRun(static player =>
        {
            AddVehicle(player, 1);
            AddVehicle(player, 2);
        });
        // Lets the waiting time at the start pass, so that the tap below counts.
        battle.Run(3.1f);
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // Tapped in the same moment as the loss, with no time run in between. The tap and the
        // automatic replacement could each bring a vehicle, and only one may end up active.
        battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[2].Click();
        battle.Run(1);
        Assert.Single(battle.Squad.ModelTrans.Children, static vehicle => vehicle.Object.IsActive);
    }

    [Fact]
    public void Only_kills_of_the_squad_make_a_row_and_five_quiet_seconds_end_it()
    {
        using var battle = new BattleRun();
        var combos = new List<int>();
        battle.Signals.Subscribe<CheckComboSignal>(signal => combos.Add(signal.combo));
        Kill(KilledBy.PlayerShot);
        Kill(KilledBy.Other);
        Kill(KilledBy.PlayerTackle);
        battle.Run(5.2f);
        Kill(KilledBy.PlayerShot);
        // The kill by Other sends no signal and does not break the row, so the tackle makes it 2.
        // After 5.2 quiet seconds the count starts at 1 again.
        Assert.Equal([1, 2, 1], combos);

        void Kill(KilledBy killedBy)
        {
            battle.Put("Rifleman", 10, 40).TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral, killedBy));
            battle.Run(0.1f);
        }
    }

    [Fact]
    public void One_part_of_a_bosss_health_drains_at_a_time()
    {
        using var battle = new BattleRun();
        var boss = battle.Put("Rifleman", 10, 40);
        var bar = battle.World.Scenes.FindFirst<BossHealthBar>()!;
        bar.Follow(boss);
        var sectors = bar.Object.GetAllBelow<BossHealthSector>(withInactive: true);
        // Five sectors hold 20 percent each and drain from the last to the first, so at full
        // health the last one is active.
        Assert.Equal([false, false, false, false, true], sectors.Select(sector => sector.IsActive));
        battle.Run(0.1f);
        boss.TakeDamageByHealthPercent(55, KilledBy.PlayerShot, WMGunType.Neutral);
        battle.Run(0.5f);
        // After a loss of 55 percent, 45 remain. That lies between 40 and 60, which is the third
        // sector.
        Assert.Equal([false, false, true, false, false], sectors.Select(sector => sector.IsActive));
    }

    [Fact]
    public void The_next_body_of_a_boss_has_a_full_bar_at_once_and_keeps_it()
    {
        using var battle = new BattleRun();
        var (first, second) = (battle.Put("Rifleman", 10, 40), battle.Put("Rifleman", 12, 40));
        var bar = battle.World.Scenes.FindFirst<BossHealthBar>()!;
        bar.Follow(first);
        first.TakeDamageByHealthPercent(90, KilledBy.PlayerShot, WMGunType.Neutral);
        battle.Run(0.1f);
        // The bar changes over while it may still be draining for the first body. The half second
        // after it would let a leftover drain show up on the second.
        bar.Follow(second);
        battle.Run(0.5f);
        Assert.All(bar.Object.GetAllBelow<BossHealthSector>(withInactive: true), static sector => Assert.Equal(1, sector.Object.GetBelow<Bar>()!.Value));
    }

    [Fact]
    public void A_chosen_booster_is_spent_with_the_battle()
    {
        using var battle = new BattleRun();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        screens.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = 0 });
        battle.RunUntil(() => screens.PresenterIsShowing<UILevelInfoPresenter>(), 5);
        battle.Run(0.2f);
        var view = screens.GetPresenterByType<UILevelInfoPresenter>()!.View;
        // Read before the fight is started, since that is what costs energy.
        int energy = battle.Player.GetEnergy();
        view.BoosterToggles[1].Object.GetBelow<Toggle>()!.Click();
        view.BtnFight.Click();
        // Only the booster that was switched on, number 1, goes down to 0. The tracker then
        // carries its id into the battle.
        Assert.Equal((1, 0, 1), (battle.Player.GetBooster(0), battle.Player.GetBooster(1), battle.Player.GetBooster(2)));
        Assert.Equal([1], battle.World.Project.Resolve<GameClientTracker>().Boosters);
        Assert.True(battle.Player.GetEnergy() < energy);
    }

    [Fact]
    public void Every_booster_does_what_it_promises()
    {
        using var battle = new BattleRun(static _ =>
        {
            // This runs while the battle is still being built, so `battle` cannot be used yet and
            // World.Current takes its place. The boosters have to be there before the stats are
            // worked out.
            for (int id = 0; id < 3; id++) World.Current.Project.Resolve<GameClientTracker>().AddBooster(id);
        });
        var stats = battle.World.Project.Resolve<SquadStats>().CurrentTotalStats;
        Assert.Equal(1.2f, stats.maxHealth.Value / stats.maxHealth.BaseValue, 0.001f);
        Assert.Equal(1.15f, stats.damage.Value / stats.damage.BaseValue, 0.001f);
        // The third booster shortens the cooldown of 25 seconds by a fifth, to 20.
        Assert.Equal(0.8f * 25, battle.World.Scenes.FindFirst<VehicleSkillUI>()!.Skill.CooldownTime, 0.001f);
    }

    [Theory]
    [InlineData("en", "15% / 60%")]
    [InlineData("fr", "15 % / 60 %")]
    [InlineData("tr", "%15 / %60")]
    public void Shares_stand_beside_their_goals(string language, string text)
    {
        using var battle = new BattleRun();
        battle.World.Texts.Language = language;
        var label = battle.World.Scenes.FindFirst<ObjectiveClear>()!.Object.GetBelow<Label>(withInactive: true)!;
        label.WriteShares(15, 60);
        // The space between number and percent sign may be a non-breaking one, which is turned
        // into a plain one to compare.
        Assert.Equal(text, label.Text.Replace('\u00a0', ' '));
    }

    /// <summary>One in reserve may take a share of the hits.</summary>
    [Fact]
    public void The_warning_of_low_health_is_for_the_vehicle_on_the_field()
    {
        using var battle = new BattleRun();
        var warning = battle.World.Scenes.Active.Root.Transform.FindDeep("Danger")!.Object;
        // Slot 1 is in reserve, so its 1 percent must not raise the warning. Further down, its 90
        // percent must not clear the one raised by slot 0.
        battle.Signals.Fire(new PlayerHealthChangeSignal { slot = 1, currentHealth = 1, maxHealth = 100 });
        Assert.False(warning.IsActive);
        battle.Signals.Fire(new PlayerHealthChangeSignal { slot = 0, currentHealth = 1, maxHealth = 100 });
        battle.Signals.Fire(new PlayerHealthChangeSignal { slot = 1, currentHealth = 90, maxHealth = 100 });
        Assert.True(warning.IsActive);
    }

    /// <summary>More percent of a chance would read like percent on top of it, so that one is a factor.</summary>
    [Theory]
    [InlineData(BuffType.Attack, "+35%")]
    [InlineData(BuffType.CritRate, "×3.25")]
    public void A_power_that_is_taken_again_grows_in_its_line(BuffType type, string gain)
    {
        using var battle = new BattleRun();
        battle.Signals.Fire(new PowerActiveSignal { buffType = type });
        battle.Signals.Fire(new PowerActiveSignal { buffType = type, buffValue = 25 });
        // This kind gets no line of its own, so the single line expected below is the one of the
        // type under test.
        battle.Signals.Fire(new PowerActiveSignal { buffType = BuffType.PowerUp, buffValue = 25 });
        var lines = battle.World.Scenes.FindFirst<PowerItemList>()!.Object.GetAllBelow<PowerUpItem>();
        var line = Assert.Single(lines);
        Assert.Equal(gain, line.Object.GetBelow<Label>()!.Text);
    }

    [Fact]
    public void Every_bonus_of_a_battle_has_its_line()
    {
        using var battle = new BattleRun();
        int given = 0;
        // Subscribed before the bonuses are given, so each signal is counted. A kind that sends no
        // signal needs no line.
        battle.Signals.Subscribe<PowerActiveSignal>(_ => given++);
        var bonuses = battle.World.Scenes.Active.Container.Resolve<InGamePlayerStatModifier>();
        foreach (var kind in Enum.GetValues<BuffType>()) bonuses.ReceiveEffect(kind, new StatModifier(10, StatModType.PercentAdd));
        Assert.Equal(given, battle.World.Scenes.FindFirst<PowerItemList>()!.Object.GetAllBelow<PowerUpItem>().Count);
    }

    [Fact]
    public void An_escort_who_brings_health_shows_it_on_the_bar_and_on_the_cards()
    {
        using var battle = new BattleRun(AddSecondVehicle);
        var totals = battle.World.Project.Resolve<SquadStats>().Totals;
        for (int slot = 0; slot < 2; slot++) totals[slot]!.health = totals[slot]!.maxHealth.Value / 4;
        battle.World.Scenes.Active.Container.Resolve<InGamePlayerStatModifier>().ReceiveEffect(BuffType.MaxHP, new StatModifier(25, StatModType.PercentAdd));
        var bars = battle.World.Scenes.FindAll<VehicleHealth>().ConvertAll(static health => health.Object.GetBelow<Bar>()!.Value);
        Assert.Equal(2, bars.Count);
        // With a maximum of 100 the health starts at 25. The bonus raises the maximum to 125 and
        // adds the same 25 to the health, which gives 50 / 125 = 0.4. Without that addition the
        // share would be 0.2.
        Assert.All(bars, static share => Assert.Equal(0.4f, share, 0.001f));
    }

    /// <summary>An enemy that has just fallen before the squad.</summary>
    static BaseEnemy Fell(BattleRun battle, string template)
    {
        var place = battle.Squad.Transform.Position;
        var enemy = battle.Put(template, place.X, place.Y + 3);
        battle.Run(0.2f);
        // No time passes after the deadly hit, so a caller that needs the wreck or a fade has to
        // run the battle itself.
        enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        return enemy;
    }

    /// <summary>The ground of a sign at the edge of the field, which lets marks and shots be seen.</summary>
    static UIRect MakeSign(BattleRun battle)
    {
        var sign = battle.World.Content.Make("GroupSign", battle.World.Scenes.FindFirst<StickView>()!.Transform)!;
        ((UIRect)sign.Transform).AnchoredPosition = new Vector2(-300, -420);
        // Takes the last part below the sign that fades, so the template must have at least one.
        return (UIRect)sign.GetAllBelow<FadeOverFight>()[^1].Transform;
    }

    /// <summary>The place on the ground that it covers.</summary>
    static Vector3 Below(BattleRun battle, UIRect control) =>
        battle.World.Scenery.Cameras.Main!.ScreenToPlane(control.CanvasArea.Centre + UIRect.Screen / 2, 0)!.Value;

    static void AddSecondVehicle(UserRecordManager player) => AddVehicle(player, 1);

    static void AddVehicle(UserRecordManager player, int slot)
    {
        player.UnlockSlot(slot);
        // The inner call runs first and gives the id under which the new vehicle is kept, which is
        // then set in the slot. The slot's number also picks the vehicle, so different slots get
        // different ones.
        player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(slot, 0, "test"), slot);
    }
}
