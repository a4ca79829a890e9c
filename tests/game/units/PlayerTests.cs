/*
 * Puts the hero through movement, protection after hits, animation, sounds, the move bar, stage
 * changes and messages on the screen. Input is given either through `InputProvider` as a stick or
 * through the host's input as keys, then time passes and the result is read from the hero or the
 * canvas. `Hero` and `Health` are looked up at each use, so after a scene change they belong to
 * the new scene.
 */
using Moments;

namespace Tests.Game.Units;

public class PlayerTests : Yard
{
    [Fact]
    public void After_a_hit_the_hero_is_safe_for_a_moment()
    {
        // The three blows fall in one frame and are struck in list order. The second is refused
        // because of the first, and the third is let in by its flag.
        Assert.Equal([true, false, true], [Hit(10), Hit(10), Hit(10, despiteOtherHit: true)]);
        Wait(0.1f);
        // The flag helps only against another hit in the same frame. A moment later it is refused
        // like any other, and only a certain hit gets through.
        Assert.Equal([false, true], [Hit(10, despiteOtherHit: true), Hit(10, certain: true)]);
        Wait(0.3f);
        Assert.True(Hit(10));
        Boost(ParamType.EvadeChance, 1);
        // Lets the protection of the last hit run out, so that the refusal below can only come
        // from evasion.
        Wait(0.3f);
        Assert.Equal([false, true], [Hit(10), Hit(10, certain: true)]);
    }

    /// <summary>
    /// Stick up is -Z in the world. The length of the stick does not matter: (-0.3, -0.4) becomes
    /// (-0.6, 0.8) in x and z at full length, and the inversion turns it into (0.6, -0.8).
    /// </summary>
    [Theory]
    [InlineData(0, 1, false, 0, -1)]
    [InlineData(0.2f, 0, false, 1, 0)]
    [InlineData(-0.3f, -0.4f, true, 0.6f, -0.8f)]
    public void The_hero_runs_at_full_speed_where_the_stick_points_and_stops_at_once(float x, float y, bool inverse, float wayX, float wayZ)
    {
        var input = Game.Get<InputProvider>();
        var from = Hero.Position;
        var way = new Vector3(wayX, 0, wayZ);
        input.SetInverse(inverse);
        input.SetInput(x, y);
        Wait(0.3f);
        // At 4.9 m/s she covers 1.47 m in 0.3 s; the margin allows for about a frame.
        Assert.InRange(Vector3.Distance(Hero.Position, from + way * 4.9f * 0.3f), 0, 0.11f);
        // The dot product of two unit vectors is 1 when they point the same way, so she also faces
        // where she runs.
        Assert.InRange(Vector3.Dot(Hero.Forward, way), 0.99f, 1.01f);
        input.SetInput(0, 0);
        Wait(0.07f);
        Assert.Equal(Vector3.Zero, Hero.Mover.Velocity);
    }

    [Fact]
    public void Keys_win_over_the_stick()
    {
        var input = Game.Get<InputProvider>();
        input.SetInput(0, 1);
        Game.Host.Input.Move = Vector2.UnitX;
        Assert.Equal(Vector3.UnitX, input.GetMoveDirection());
    }

    /// <summary>
    /// Aiming keeps the weapon up without limit and a reload lowers it even then. Without a target
    /// it is still up after 0.8 s and down after 1.5 s.
    /// </summary>
    [Theory]
    [InlineData(true, false, 2, true)]
    [InlineData(true, true, 0.5f, false)]
    [InlineData(false, false, 0.8f, true)]
    [InlineData(false, false, 1.5f, false)]
    public void The_weapon_stays_raised_for_a_second_after_the_target_but_not_for_a_reload(
        bool aims, bool reloads, float seconds, bool raised)
    {
        var animator = Hero.Character.Animator;
        animator.PlayAttackReadyAnimation(true);
        Wait(0.2f);
        animator.PlayAttackReadyAnimation(aims);
        animator.PlayReloadAnimation(reloads);
        Wait(seconds);
        // An arm turn of exactly 0 about x is the raised pose.
        Assert.Equal(raised, Hero.Character.Model["arms"].Turn.X == 0);
    }

    [Fact]
    public void Her_feet_keep_their_way_round_while_she_circles_a_foe()
    {
        Game.Tester.Truce();
        Game.Tester.HoldFire(false);
        var foe = Game.Tester.Spawn("Sulk", 0, 0);
        Wait(2);
        // Keeps the foe standing under her fire for the ten seconds of the loop.
        foe.Health!.CanIgnoreDamage = true;
        int turns = 0;
        for (int i = 0; i < 600; i++)
        {
            var apart = Hero.Position - foe.Position;
            // The first part is at right angles to the line between the two and leads round the
            // foe. The second corrects the distance to 4 m: at 5 m it pulls inward, at 3 m it
            // pushes outward.
            var way = new Vector3(apart.Z, 0, -apart.X) + apart * (4 - apart.Length());
            // Steers anew only every 12 frames, or 0.2 s, so her course is a chain of short
            // straight runs. The sign of z changes because stick up is -Z.
            if (i % 12 == 0) Game.Host.Input.Move = new(way.X, -way.Z);
            float before = Hero.Character.Model.Speed;
            Wait(1 / 60f);
            // The product is negative only when the walk changed between forwards and backwards
            // within this frame.
            if (before * Hero.Character.Model.Speed < 0) turns++;
        }
        Assert.InRange(turns, 0, 5);
    }

    // There is no speaker in a test, so the names are wrong on purpose: each sound that is asked for logs a fault.
    [Fact]
    public void The_events_of_clips_call_for_their_own_sounds()
    {
        UnitSounds sounds = new()
        {
            moveSoundNames = ["step"], roarSoundNames = ["roar"], reloadSoundNames = ["reload"], attackSoundNames = ["attack"],
        };
        var player = Hero.Add(new UnitSoundPlayer(sounds));
        foreach (var what in new[] { "step", "roar", "reload", "attack" })
        {
            // Matches none of the four names and must stay silent; a sound for it would add a
            // second fault and break `Assert.Single`.
            player.OnClipEvent("bite");
            player.OnClipEvent(what);
            Assert.Contains($"\"{what}\"", Assert.Single(Game.TakeFaults()).Text);
        }
    }

    [Fact]
    public void A_hero_greets_when_she_is_chosen()
    {
        var penny = Hero.PlayerData;
        // Borrows what a hero needs from the present one and differs in the greeting, so the one
        // fault can be traced to that sound.
        var greeter = new PlayerData
        {
            characterCharacteristics = penny.characterCharacteristics, weaponData = penny.weaponData,
            PortraitImage = penny.PortraitImage, ProgressionConfig = penny.ProgressionConfig,
            CharacterModel = new()
            {
                Shape = penny.CharacterModel.Shape, HomeShape = "", Sounds = new() { enableCharacterSoundNames = ["hello"] },
            },
        };
        Game.Get<PlayerSkinsState>().claimedSkins.Add(greeter.Id);
        Game.Tester.Do(() => Game.Get<PlayerSkinsModule>().ChangeSkin(greeter));
        Assert.Contains("\"hello\"", Assert.Single(Game.TakeFaults()).Text);
    }

    [Fact]
    public void A_full_move_bar_speeds_up_the_weapon_until_it_has_drained()
    {
        // Asks for the cooldown of a weapon with a delay of 1, so the result is the bare factor.
        double Delay() => Hero.Parameters.GetCooldown(null, 1);
        Game.Host.Input.Move = Vector2.UnitX;
        // The bar is full after about 10 s of running: at 9.8 s nothing has changed, at 10.2 s the
        // delay is 0.8.
        Wait(9.8f);
        Assert.Equal(1, Delay());
        Wait(0.4f);
        Assert.Equal(0.8, Delay(), 3);
        Wait(6);
        Assert.Equal(1, Delay());
    }

    [Fact]
    public void Otto_bowls_over_who_is_near_each_time_his_bar_is_full()
    {
        Game.Tester.Do(() => Hero.Scope.Recruit("Otto_Hero"));
        Game.Tester.Truce();
        var huff = Game.Tester.Spawn("Huff", 0, 3);
        var hits = new List<double>();
        // Keeps only the damage that this foe receives.
        Hero.Listen<DamageReceiveEvent>(e => { if (e.Owner == huff) hits.Add(e.DamageValue); });
        for (int turn = 0; turn < 48; turn++)
        {
            // Alternates between -1 and 1, so he runs for 48 × 0.2 = 9.6 s and yet stays near the
            // foe. Two hits of 45 mean two full bars with one blow each.
            Game.Host.Input.Move = new(turn % 2 * 2 - 1, 0);
            Wait(0.2f);
        }
        Assert.Equal([45, 45], hits);
    }

    [Fact]
    public void The_next_stage_begins_with_the_hit_points_and_boosters_of_the_last()
    {
        // Has to come before the hit, which would kill a hero with 1000 points. With 1500, 57.9
        // are left, and the next stage begins with the whole 57.
        Boost(ParamType.MaxHealth, 500);
        Hit(1442.1);
        Game.Tester.Do(() => Game.Get<SceneLoader>().LoadScene(new BattleScene()));
        Game.Tester.Wait(0.1f);
        Game.Tester.WaitForScene();
        Assert.Equal((57, 1500), (Health.CurrentValue, Health.MaxValue));
    }

    [Fact]
    public void A_fallen_hero_stays_put_until_revived()
    {
        var from = Hero.Position;
        // The key stays down through death and revival, so it is her state alone that holds her
        // back or lets her go.
        Game.Host.Input.Move = Vector2.UnitX;
        Hit(5000);
        Wait(0.1f);
        Assert.Equal(from, Hero.Position);
        Game.Tester.Do(() => Hero.Revive(timeInvulnerability: 2, hpPercent: 0.5f));
        Wait(0.4f);
        Assert.NotEqual(from, Hero.Position);
        // Only 0.4 s of the 2 s without harm have passed.
        Assert.False(Hit(10));
        Assert.Equal(500, Game.Get<BattleRunData>().health);
    }

    [Fact]
    public void Hits_add_up_in_one_number_and_heals_in_another()
    {
        // Each hit is cut to whole points before it is added: 10 + 0 + 20 = 30, although the sum
        // is 31.6.
        foreach (double damage in new[] { 10.9, 0.7, 20 }) Hit(damage, certain: true);
        Health.SetHeal(7);
        Wait();
        Assert.Equal(["30", "+7"], Texts());
        // Lets the shown numbers disappear, so that the empty list below speaks for the new hit.
        Wait(1.5f);
        Game.Get<Meta.Settings.IGameSettingsProvider>().DmgCounter = Meta.Settings.DmgCounterType.Off;
        Hit(10);
        Assert.Empty(Texts());

        string[] Texts() => [.. Game.Host.Canvas.FindAll<WorldNotificationObj>().Where(n => n.Active).Select(n => n.Find<Text>()!.Value)];
    }

    [Fact]
    public void What_a_booster_does_and_what_was_found_is_said_on_the_screen_also_beside_a_wall()
    {
        Hero.Position = new(6, 0, 0);
        // Gives the camera time to follow her to the side before the messages appear.
        Wait(1);
        var express = Data<BoosterEffectData>("Express_Boost");
        var grease = Data<GameResourceBase>("Grease_Res");
        Game.Tester.Do(() =>
        {
            Game.Get<BoosterEffectsApplier>().Process(Hero, express);
            Game.Get<GameResourcesModule>().Add(grease, 1);
        });
        Wait(0.1f);
        foreach (var key in new[] { express.AnnouncedKey, grease.TitleLocalizationKey })
        {
            var said = Game.Tester.Find<Text>(text => text.Key == key);
            // The middle of the text has to lie within the width of the canvas.
            Assert.InRange(said.CanvasPosition.X + said.Size.X / 2, 0, Canvas.Whole.X);
        }
    }
}
