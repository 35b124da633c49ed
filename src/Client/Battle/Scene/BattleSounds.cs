using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Plays the music of the waves and the voices of the units, and loads all sound effects of the battle.</summary>
public sealed class BattleSounds : BattleView, IBattleListener
{
    const int LastWordsSpeaker = 2107001;

    static readonly (int First, int Last)[] effects =
    [
        (1, 20),
        (101, 102),
        (105, 107),
        (109, 119),
        (201, 207),
        (301, 302),
        (401, 410),
        (501, 502),
        (601, 605),
        (611, 613),
        (621, 621),
        (631, 631),
        (1001, 1027),
        (2216, 2216),
    ];

    static readonly (int First, int Last)[] lines = [(3, 39), (87, 92), (900, 903)];

    string playBgm = "";

    public static void Say(ZORBattleNote note, int line) => SoundManager.Instance.PlayVoice(line, note.UnitData.VoiceId, note.VoiceChannel);

    protected internal override Task Prepare()
    {
        SoundData.PreLoadSe();
        IEnumerable<string> voices = (
            from id in SetUp.player_unit_list.Concat(SetUp.enemy_unit_list).Select(unit => unit.unit_voice_id).Distinct()
            from line in Numbers(lines)
            select SoundManager.PathOf(line, id)
        )
            // Sisters only speak when they use their skill, so one line is enough.
            .Concat((SetUp.player_sister_list ?? []).Select(sister => SoundManager.PathOf(sister.assist_voice_id, sister.unit_voice_id)))
            .OfType<string>();
        IEnumerable<string> music =
            from wave in SetUp.wave_list
            from part in (string[])["intro", "loop"]
            select $"{SoundManager.SOUND_PATH}{wave.bgm_id}_{part}.ogg";
        IEnumerable<string> cues = Numbers(effects).Select(cue => $"{SoundManager.SE_PATH}SE_{cue:0000}.ogg");
        return Task.WhenAll(Assets.LoadSounds(cues.Concat(voices)), Assets.LoadAll<SoundClip>(music));
    }

    static IEnumerable<int> Numbers((int First, int Last)[] runs) =>
        runs.SelectMany(run => Enumerable.Range(run.First, run.Last - run.First + 1));

    public void SceneChanged(MainScene scene)
    {
        if (scene != MainScene.WaveInitializeWait || Screen.Main.Wave.bgm_id == playBgm)
            return;
        playBgm = Screen.Main.Wave.bgm_id;
        SoundManager.Instance.PlayBgm($"{playBgm}_intro", $"{playBgm}_loop", SoundManager.Instance.CurrentBgmChannel, fade: 0).Forget();
    }

    public void Spoke(ZORBattleNote note, BattleVoice voice) => Say(note, (int)voice);

    public void SpokeLastWords(ZORBattleNote boss, int line) =>
        SoundManager.Instance.PlayVoice(
            LastWordsSpeaker,
            $"vo_f{LastWordsSpeaker}_0039{(line > 0 ? $"_{line + 1}" : "")}",
            boss.VoiceChannel
        );
}
