using VEM.Rules.Battle;

namespace VEM.Battle;

// The choice of the leader and the target of an attack.
public sealed partial class ZORBattleCommandSelect
{
    ZORBattleCommandUnitIcon[] arriveIcons = [];
    ZORBattleCommandUnitIcon[] targetIcons = [];

    /// <summary>The back buttons of the leader panel and of the target panel.</summary>
    ButtonWrapper[] backButtons = [];

    ZORBattleNote? target;

    /// <summary>Raised when the player wants to see the details of an enemy.</summary>
    public Observable<ZORBattleNote> OnEnemyDetail =>
        targetIcons.Select(icon => icon.button.OnHold.Select(_ => icon.Note)).Merge().Where(_ => IsFree).WhereNotNull();

    void ListenToChoices()
    {
        foreach (ZORBattleCommandUnitIcon icon in arriveIcons)
        {
            During(CommandType.Leader, icon.button.OnEnter, () => SelectLeader(icon.Choice));
            OnTap(CommandType.Leader, icon.button, () => TapLeader(icon.Choice));
        }
        foreach (ZORBattleCommandUnitIcon icon in targetIcons)
        {
            During(CommandType.Target, icon.button.OnEnter, () => SelectTarget(icon.Choice));
            OnTap(CommandType.Target, icon.button, () => TapTarget(icon.Choice));
        }
        ListenToBack(CommandType.Leader, backButtons[0]);
        ListenToBack(CommandType.Target, backButtons[1]);
    }

    /// <summary>The back buttons lie where the attack button was. Steady taps there would only go back and forth.</summary>
    void ListenToBack(CommandType step, ButtonWrapper button) =>
        During(step, button.OnClick.Where(_ => !change.IsForBefore && !attack.IsContinued), Back);

    void SetLeaderSelect()
    {
        GoTo(CommandType.Leader);
        foreach ((int lane, ZORBattleCommandUnitIcon icon) in arriveIcons.Index())
            icon.Initialize(request!.Notes.FirstOrDefault(note => note.LaneId == lane));
        MarkLeader();
    }

    void SelectLeader(ZORBattleNote? note)
    {
        if (note is null || note == request!.Leader)
            return;
        BattleSe.Play(BattleSe.Select);
        request.Leader = note;
        ShowLeader(isTurning: true);
        MarkLeader();
    }

    void MarkLeader()
    {
        foreach (ZORBattleCommandUnitIcon icon in arriveIcons)
            icon.SetSelected(icon.Choice == request!.Leader);
        Lanes.PreviewAttack(request!.Notes, request.Leader);
    }

    void TapLeader(ZORBattleNote? note)
    {
        if (note != request!.Leader)
        {
            SelectLeader(note);
            return;
        }
        BattleSe.Play(BattleSe.Decide);
        BattleSounds.Say(note, LeaderVoice);
        SetTargetSelect();
    }

    void SetTargetSelect()
    {
        GoTo(CommandType.Target);
        target = null;
        Screen.enemyView.PointAt(null);
        ZORBattleNote? drawsAll = Fight.Enemy.GetSupprProvocationNote();
        foreach ((ZORBattleNote enemy, ZORBattleCommandUnitIcon icon) in Fight.Enemy.NoteList.Zip(targetIcons))
            icon.Initialize(enemy, request!.Targets.Contains(enemy), isDimmed: drawsAll is not null && enemy != drawsAll, request.Leader);
        Lanes.PreviewAttack(request!.Notes, request.Leader);
    }

    void SelectTarget(ZORBattleNote? enemy)
    {
        if (enemy is null || enemy == target)
            return;
        BattleSe.Play(BattleSe.Select);
        target = enemy;
        foreach (ZORBattleCommandUnitIcon icon in targetIcons)
            icon.SetSelected(icon.Choice == enemy);
        Screen.enemyView.PointAt(enemy);
        Lanes.PreviewAttack(request!.Notes, request.Leader, enemy);
    }

    void TapTarget(ZORBattleNote? enemy)
    {
        if (enemy is null || enemy != target)
        {
            SelectTarget(enemy);
            return;
        }
        BattleSe.Play(BattleSe.Decide);
        request!.Attack(enemy);
    }

    /// <summary>Does the same as the visible back button. It is called for the back key.</summary>
    public void GoBack()
    {
        if (IsFree && (Step is CommandType.Leader or CommandType.Target) && request is { IsOpen: true })
            Back();
    }

    void Back()
    {
        BattleSe.Play(BattleSe.Cancel);
        if (Step == CommandType.Target && request!.Notes.Count > 1)
            SetLeaderSelect();
        else
            GoTo(CommandType.Command);
    }
}
