using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Creates a row of status icons for each lane of both teams.</summary>
public sealed class ZORBattleStatusIconView : BattleView
{
    [FromTemplate]
    Template statusIconObject = null!;

    protected internal override Task Prepare()
    {
        foreach (ZORBattleNote note in Fight.Player.NoteList.Concat(Fight.Enemy.NoteList))
            statusIconObject.Instantiate<ZORBattleStatusIcon>(Screen.StatusRoot(note)).Note = note;
        return Task.CompletedTask;
    }
}
