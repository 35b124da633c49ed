using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A boss's entrance: a warning while the camera moves up to its face, then its name.</summary>
[FromTemplate]
public sealed class BossAppearanceController : BattleView
{
    /// <summary>The time in the name's timeline at which the name is completely visible.</summary>
    static readonly TimeSpan nameIsVisibleAt = TimeSpan.FromSeconds(1);

    TimelinePlayer warningObject = null!;
    TimelinePlayer nameObject = null!;
    Label bossName = null!;
    Label bossTitle = null!;

    /// <param name="greeting">The line that the boss speaks; null for none. The name stays visible until the line has been spoken.</param>
    public async Task Play(ZORBattleNote boss, BattleVoice? greeting, Action onEnded)
    {
        ZORBattleUnit unit = boss.UnitData;
        bossName.Text = unit.CharacterName;
        bossTitle.Text = unit.UnitName is "" || unit.UnitName == unit.CharacterName ? "BOSS" : unit.UnitName;
        BattleSe.Play(SoundData.BattleSe.Warning);
        Screen.enemyView.SetBossAppearanceWork(boss, seconds: 2);
        await Show(warningObject);
        Screen.enemyView.FigureOf(boss).Strike();
        await Task.WhenAll(Show(nameObject), greeting is { } line ? Greet(boss, line) : Task.CompletedTask);
        Screen.enemyView.StandAside();
        onEnded();
    }

    async Task Greet(ZORBattleNote boss, BattleVoice line)
    {
        Task spoken = SoundManager.Instance.PlayVoiceAsync((int)line, boss.UnitData.VoiceId, boss.VoiceChannel, Gone);
        await Clock.Delay(nameIsVisibleAt, Gone);
        nameObject.Pause();
        await Task.WhenAny(spoken, Clock.Delay(5 * nameIsVisibleAt, Gone));
        Gone.ThrowIfCancellationRequested();
        nameObject.Resume();
    }

    async Task Show(TimelinePlayer banner)
    {
        banner.Object.SetActive(true);
        await banner.PlayToEnd();
        Gone.ThrowIfCancellationRequested();
        banner.Object.SetActive(false);
    }
}
