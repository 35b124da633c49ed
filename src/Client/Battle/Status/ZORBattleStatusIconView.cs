using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Gives every lane of both sides its row of status icons.</summary>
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
