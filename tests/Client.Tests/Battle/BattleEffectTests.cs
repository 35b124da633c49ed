/*
 * Plays attack effects and whole battles in a headless-style host and checks when effects signal,
 * how the picture reacts to blows, and what the gauges and status icons show. SignalsOf plays one
 * effect by itself and writes down its signals, while OnAuto starts a battle that fights without
 * input. Most battle tests run until a condition holds and then look at once, so that they see the
 * very frame in which it came true. Every test has its own PlayHost, which Dispose ends.
 */
using VEM.Battle;
using VEM.Network.Domain;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Tests;

public sealed class BattleEffectTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    [Fact]
    public void Every_effect_that_the_world_names_strikes_once_lets_the_battle_go_on_and_ends()
    {
        play.GoTo(Presenter.Home);
        int[] attributes = [1, 2, 3, 4, 5, 9];
        // Gives 96 paths: 2 sides, 6 attributes, 4 kinds and 2 effects each. A unison doesn't
        // depend on the kind, so it occurs four times here until Distinct removes the copies.
        IEnumerable<string> ofAnybody =
            from isPlayer in (bool[])[true, false]
            from attribute in attributes
            from kind in Enumerable.Range(0, 4)
            from path in (string[])[EffectManager.NormalAttack(attribute, kind, isPlayer), EffectManager.Unison(attribute, isPlayer)]
            select path;
        // Takes the effects from battles as they are really arranged, so an encounter that names
        // an effect without a template is found too.
        IEnumerable<string> ofEncounters = EncounterTable.All.SelectMany(encounter =>
            EffectManager.AttacksOf(play.Arrange(call => call.Spar(encounter.Key)))
        );
        EncounterAtLevel anybody = EncounterTable.Get("harbour-1").At(1);
        // Each character fights alone and fully grown. The enemy and the seed are fixed, so the
        // paths differ only through the character.
        IEnumerable<string> ofCharacters = CharacterTable.All.SelectMany(character =>
            EffectManager.AttacksOf(BattleSetup.Of(new BattleTeam([new(OwnedCharacter.FullyGrown(character.Id))]), anybody, seed: 1))
        );

        // The queries are lazy, and ToList runs them all before the first effect plays. Comparing
        // one string checks that each signal comes once and in order, and the path in it tells
        // which effect failed.
        foreach (string path in ofAnybody.Concat(ofEncounters).Concat(ofCharacters).Distinct().ToList())
            Assert.Equal($"{path}: damage next end", $"{path}: {string.Join(' ', SignalsOf(path).Select(each => each.Name))}");
        // A flash deals no damage and holds nothing up, so its end is its only signal.
        Assert.All(EffectManager.Flashes, path => Assert.Equal("end", SignalsOf(path).Single().Name));
        Assert.All(BattleCameraWork.Clips, clip => Assert.NotNull(Templates.Get(clip)));
        // Six attributes on two sides must give 12 different paths, so no two of them share a
        // unison effect.
        Assert.Equal(
            12,
            attributes
                .SelectMany(each => (string[])[EffectManager.Unison(each, isPlayer: true), EffectManager.Unison(each, isPlayer: false)])
                .Distinct()
                .Count()
        );
    }

    [Fact]
    public void A_normal_attack_waits_for_the_picker_only_when_there_is_one()
    {
        string path = EffectManager.NormalAttack(1, 2, isPlayer: true);
        // Index 1 is "next", the signal that lets the battle go on. It comes at about one second
        // in the plain clip, but only after two in the clip with the picker.
        Assert.InRange(SignalsOf(path)[1].Time, 0.8f, 1.3f);
        Assert.Equal([("damage", 0.4f), ("next", 2f), ("end", 2.15f)], SignalsOf(path, ZORBattleAttackView.OfferClip));
    }

    [Fact]
    public void An_effect_that_is_missing_does_not_stop_the_battle()
    {
        // The kinds that the first test plays are 0 to 3, so there is no effect for 7. The battle
        // must be won all the same.
        BattleStage stage = OnAuto(setUp => Array.ForEach(setUp.player_unit_list, unit => unit.attack_type = 7));
        Assert.True(play.Host.RunUntil(() => stage.Main.EndStatus == BattleEndStatus.Win, seconds: 300));
    }

    [Fact]
    public void A_blow_shows_its_number_and_shakes_the_picture_in_one_frame()
    {
        BattleStage stage = OnAuto();
        // Stops in the first frame with damage. No step may follow before the checks, because the
        // number and the shake have to be there in that same frame.
        Assert.True(play.Host.RunUntil(() => stage.Main.Fight.Enemy.TotalRecivedDamage > 0));
        CustomNubers number = play.Find<BattleNumbers>()!.Object.GetInChildren<CustomNubers>(activeOnly: true)!;
        Assert.Equal(stage.Main.Fight.Enemy.TotalRecivedDamage, number.Value);
        Assert.NotEqual(default, stage.Object.GetInChildren<BattleCameraWork>()!.Offset);
    }

    [Fact]
    public void The_last_blow_is_slow_and_the_chosen_speed_comes_back()
    {
        BattleStage stage = OnAuto();
        // Leaves the initial speed, so that the return to 1.5 at the end proves that the chosen
        // speed was restored.
        stage.Config.NextSpeed();
        Assert.True(play.Host.RunUntil(() => Clock.Scale == ZORBattleFinish.BATTLE_FINISH_HITSTOP_FRAME, seconds: 300));
        // The run stops at the first slow moment. If an earlier blow or wave were slowed, the
        // enemy wouldn't be dead in the last wave here.
        Assert.True(stage.Main.Fight.Enemy.IsTeamDead && stage.Main.Fight.NowWave == stage.Main.Fight.SetUp.wave_list.Length);
        Assert.True(play.Host.RunUntil(() => Clock.Scale == 1.5f, seconds: 3));
    }

    [Fact]
    public void A_lesson_can_hold_an_attack_before_it_lands()
    {
        BattleStage stage = OnAuto();
        Fight fight = stage.Main.Fight;
        // Must be set before the first attack begins, because that is the one to be held.
        stage.attackView.SetTutorialWait(true);
        Assert.True(play.Host.RunUntil(() => play.Find<EffectAttackBase>() is { IsPaused: true }));
        // Adds up both sides, since it doesn't matter here which of them attacks first.
        long before = fight.Enemy.TotalRecivedDamage + fight.Player.TotalRecivedDamage;
        play.Host.Run(5);
        Assert.Equal(before, fight.Enemy.TotalRecivedDamage + fight.Player.TotalRecivedDamage);
        stage.attackView.SetTutorialWait(false);
        // Once released, the held attack must land within a second, so it goes on from where it
        // was paused.
        Assert.True(play.Host.RunUntil(() => fight.Enemy.TotalRecivedDamage + fight.Player.TotalRecivedDamage > before, seconds: 1));
    }

    [Fact]
    public void A_warning_takes_its_own_marker_away_and_counts_down()
    {
        // With ten times the HP, the team can hold out until the enemy's gauge gives its warning.
        BattleStage stage = play.Fight("forest-5", level: 30, setUp => setUp.player_team_hp *= 10);
        stage.Config.SwitchAuto();
        ZORBattleTeamWeakGauge gauge = stage.Main.Fight.Enemy.WeakGauge;
        SceneObject markers = stage.Object.GetInChildren<ZORBattleWeakGaugeView>()!.Object.Child("weakGaugeObjectRoot")!;
        Assert.True(play.Host.RunUntil(() => gauge.IsWarning, seconds: 600));
        // One more frame lets the view react to the warning before its markers are read.
        play.Host.Step();
        // Exactly one marker may be left. Its position divided by the width of the bar is a share
        // of the enemy's HP, so a marker for a quarter of the HP would stand at a quarter of the
        // width.
        float left = Assert.Single(markers.Children).Place.AnchoredPosition.X / markers.Place.Size.X;
        Assert.Equal((float)gauge.Phases[1].HpMarker!.Value / stage.Main.Fight.Enemy.MaxHP, left, precision: 3);
        Assert.Contains(stage.Object.GetAllInChildren<Label>(activeOnly: true), label => label.Text.Contains($"{gauge.TicksLeft}CT"));
    }

    [Fact]
    public void A_unit_shows_its_five_latest_kinds_of_effect_and_only_one_that_runs_out_blinks()
    {
        BattleStage stage = play.Fight("harbour-1");
        stage.Enabled = false;
        ZORBattleNote note = stage.Main.Fight.Player.NoteList[0];
        // The expected icons, oldest first. AtkUp is also set before them, but being set again
        // makes it the latest. Provocation is then the sixth kind and drops out, and the two types
        // set at the very end must not appear at all.
        SkillType[] latest = [SkillType.CrtUp, SkillType.DamageDown, SkillType.DamageDrain, SkillType.DamageReflection, SkillType.AtkUp];
        // Only CrtUp gets a time of 5, the others 11, so it is the only one close enough to its
        // end to blink.
        foreach (
            SkillType type in (SkillType[])[SkillType.AtkUp, SkillType.Provocation, .. latest, SkillType.AtkUpTransform, SkillType.SubType]
        )
            note.Effects.SetSkillEffect(new(new() { effect_type = (int)type, effect_time = type == SkillType.CrtUp ? 5 : 11 }));
        // Add the critical-hit effect again, this time for the whole battle, as from a sister's support. The icon must still blink before
        // the shorter effect ends.
        note.Effects.SetSkillEffect(
            new(
                new()
                {
                    effect_type = (int)SkillType.CrtUp,
                    effect_time = 9999,
                    effect_value_4 = (int)ReleaseKind.Kept,
                }
            )
        );
        ZORBattleStatusIcon row = stage.StatusRoot(note).GetInChildren<ZORBattleStatusIcon>()!;
        stage.panels.SceneChanged(MainScene.Move);

        // A blinking icon is faint only part of the time, so the test waits for such a frame and
        // makes its checks within it.
        Assert.True(play.Host.RunUntil(() => Icons().Any(IsFaint), seconds: 2));
        Assert.Equal(latest, Icons().Select(icon => icon.SkillID));
        Assert.Equal([SkillType.CrtUp], Icons().Where(IsFaint).Select(icon => icon.SkillID));

        List<ZORBattleBuffDebuffIcon> Icons() => row.Object.GetAllInChildren<ZORBattleBuffDebuffIcon>(activeOnly: true);
        static bool IsFaint(ZORBattleBuffDebuffIcon icon) => icon.Object.GetInChildren<CanvasGroup>()!.Alpha < 0.5f;
    }

    /// <summary>Collapse is left out because its icon also shows a level, and ForceStun because it is never shown as an icon.</summary>
    [Fact]
    public void Effects_share_an_icon_exactly_if_they_have_the_same_picture()
    {
        // Groups the pictures of all effect types by sign and kind, which together describe what
        // an icon looks like. A row can name several types, and each of them becomes an entry of
        // its own.
        var pictures = Tables
            .ReadRecipes<SignRecipes>("Signs")
            .SelectMany(file => file.Effects ?? [])
            .SelectMany(row => row.Types, (row, type) => (Picture: row.Sign + row.Kind, Type: (SkillType)type))
            .Where(each => each.Type.Family is EffectType.Buff or EffectType.Debuff or EffectType.BadStatus)
            .Where(each => ZORBattleStatusIcon.HasIcon(each.Type) && each.Type is not (SkillType.Collapse or SkillType.ForceStun))
            .ToLookup(each => each.Picture, each => StatusPictures.Of(each.Type));

        // The first check finds types that should share an icon but don't. The second finds groups
        // that share one although they shouldn't, because there would be fewer pictures than
        // groups.
        Assert.All(pictures, same => Assert.Single(same.Distinct()));
        Assert.Equal(pictures.Count, pictures.SelectMany(same => same).Distinct().Count());
    }

    /// <summary>
    /// The part of a recipe file that this test needs. Effects stays null for a file without such
    /// rows, and the query then skips it.
    /// </summary>
    sealed record SignRecipes(SignRecipes.Row[]? Effects = null)
    {
        public sealed record Row(string Sign, string Kind, int[] Types);
    }

    /// <summary>
    /// Starts an easy battle that needs no taps. The adjustment changes the set-up before the
    /// battle is made from it.
    /// </summary>
    BattleStage OnAuto(Action<BattleStartResultEntity>? adjust = null)
    {
        BattleStage stage = play.Fight("harbour-1", level: 1, adjust);
        stage.Config.SwitchAuto();
        return stage;
    }

    /// <summary>
    /// Plays an effect outside any battle until it has destroyed itself, and returns its signals in
    /// the order in which they came. It fails if the template is missing or the effect lasts longer
    /// than three seconds.
    /// </summary>
    List<(string Name, float Time)> SignalsOf(string path, string clip = "Plain")
    {
        List<(string, float)> heard = [];
        Template? template = Templates.Get(path);
        Assert.True(template is not null, $"There is no {path}.");
        EffectAttackBase effect = template.Instantiate<EffectAttackBase>(play.Host.Loop.Stage.Root);
        // The handlers are attached before Play, so that a signal at the very start isn't missed.
        effect.Signals.OnDamage += () => Hear("damage");
        effect.Signals.OnInterrpt += () => Hear("next");
        effect.OnEffectEnded += () => Hear("end");
        effect.Play(clip);
        Assert.True(play.Host.RunUntil(() => effect.IsDestroyed, seconds: 3), $"{path} does not end.");
        return heard;

        // Uses the effect's own time, rounded to hundredths, so that a test can compare it with
        // values such as 2.15.
        void Hear(string name) => heard.Add((name, MathF.Round(effect.Time, 2)));
    }
}
