namespace VEM.Rules.Battle;

// Notes have arrived: they become a group, and the group gets its command.
public sealed partial class ZORBattleMain
{
    readonly List<ZORBattleNote> arrivedPlayers = [];
    readonly List<ZORBattleNote> arrivedEnemies = [];
    CommandRequest? request;

    /// <summary>The last attack that was commanded, by either side.</summary>
    Command attack;

    /// <summary>The side whose turn it is; in a rumble the winner.</summary>
    public TeamType AttackTeam { get; private set; }

    /// <summary>The notes that act in this turn.</summary>
    public IEnumerable<ZORBattleNote> Arrived => arrivedPlayers.Concat(arrivedEnemies);

    List<ZORBattleNote> Acting => AttackTeam == TeamType.Player ? arrivedPlayers : arrivedEnemies;

    void ActionCommand()
    {
        Scene = MainScene.ActionCommand;
        CheckNoteStatus();
        RaiseSistersOnArrival();

        // A sister may have stunned or pushed away whoever had arrived, or beaten a side.
        CollectArrivals();
        if (HasFallenBetweenActions)
            Scene = MainScene.Move;
        else if (arrivedPlayers.Count > 0 && arrivedEnemies.Count > 0)
        {
            JoinWaiting(arrivedPlayers, Player, note => !note.IsParalysis);
            JoinWaiting(arrivedEnemies, Enemy, note => !note.IsParalysis);
            Scene = MainScene.Rumble;
        }
        else if (arrivedPlayers.Count > 0)
            CommandPlayer();
        else if (arrivedEnemies.Count > 0)
            Fight.Tutorial.Run(TutorialPhase.Battle_1_EnemyAttack, then: CommandEnemy);
        else
            Scene = MainScene.MoveStart;
    }

    void RaiseSistersOnArrival()
    {
        if (arrivedPlayers.Count == 0)
            Fight.Sisters.Raise(SisterSkillTrigger.EnemyArriveAct, enemy: arrivedEnemies[0]);
        else if (arrivedEnemies.Count > 0)
            Fight.Sisters.Raise(SisterSkillTrigger.Rumble, arrivedPlayers[0], arrivedEnemies[0]);
        else
        {
            Fight.Sisters.AnswerArrival(arrivedPlayers);
            ResetMarks();
            ZORBattleUtility.CheckUnison(Player);
            ZORBattleUtility.CheckUnison(Enemy);
            ZORBattleUtility.CheckRumble(Player, Enemy);
        }
    }

    void CommandEnemy()
    {
        AttackTeam = TeamType.Enemy;
        JoinWaiting(arrivedEnemies, Enemy, _ => true);
        SelectCommandAction(Fight.Tutorial.Steer(Lottery(arrivedEnemies)));
    }

    void CommandPlayer()
    {
        AttackTeam = TeamType.Player;
        JoinWaiting(arrivedPlayers, Player, note => !note.IsParalysis);
        Fight.Tutorial.ChooseLeader(arrivedPlayers);
        if (Fight.IsAuto || arrivedPlayers.Exists(note => note.IsPanic))
        {
            SelectCommandAction(Fight.Tutorial.Steer(Lottery(arrivedPlayers)));
            return;
        }
        arrivedPlayers.ForEach(note => note.Say(arrivedPlayers.Count > 1 ? BattleVoice.ReadyTogether : ReadyVoice()));
        Scene = MainScene.ActionCommandWait;
        Stage.SelectCommand(request = new CommandRequest(Fight, [.. arrivedPlayers], SelectCommandAction));
        Fight.Tutorial.RunCommandPhases();
    }

    BattleVoice ReadyVoice() =>
        ((float)Player.HP / Player.MaxHP) switch
        {
            < 0.2f => BattleVoice.ReadyInDanger,
            < 0.5f => BattleVoice.ReadyHurt,
            _ => BattleVoice.Ready,
        };

    /// <summary>Auto battle has been switched on while the player was choosing. It keeps the leader, and the player's limits.</summary>
    void ActionCommandWait()
    {
        if (Fight.IsAuto && request is { IsOpen: true })
            request.Answer(Fight.AI.Lottery(request.Notes, request.Leader, request.CanCharge, request.CanUnison));
    }

    /// <summary>Whoever has waited or charged must attack, and so must a side that has arrived in full.</summary>
    Command Lottery(List<ZORBattleNote> group)
    {
        var side = group[0].Team.Units;
        bool isFree = !side.Exists(note => note.IsWait) && !group.Exists(note => note.IsCharge);
        return Fight.AI.Lottery(group, group[0], canCharge: isFree, canUnison: isFree && group.Count < side.Count);
    }

    void SelectCommandAction(Command command)
    {
        switch (command.Kind)
        {
            case CommandKind.Attack:
                attack = command;
                Scene = MainScene.Attack;
                break;
            case CommandKind.Unison:
                Acting.ForEach(note => note.SetUnison());
                ForgetArrivals();
                Scene = MainScene.UnisonWait;
                break;
            case CommandKind.Charge:
                Charge();
                break;
        }
    }

    void Charge()
    {
        int wait = ZORBattleNote.GetChargeWt(Acting);
        Acting.ForEach(note => note.SetCharge(wait));
        if (AttackTeam == TeamType.Player)
        {
            Fight.Attack.CheckChargeSister();
            Statistics.charge_count++;
        }
        ForgetArrivals();
        Scene = MainScene.ChargeWait;
        Pause(BreathSeconds, GoTo(MainScene.MoveStart));
    }

    static void JoinWaiting(List<ZORBattleNote> group, ZORBattleTeam team, Func<ZORBattleNote, bool> canJoin)
    {
        group.AddRange(team.Units.Where(note => note.IsWait && canJoin(note)));
        group.Sort((left, right) => left.LaneId - right.LaneId);
    }

    void CollectArrivals()
    {
        ForgetArrivals();
        Collect(Player, arrivedPlayers);
        Collect(Enemy, arrivedEnemies);

        static void Collect(ZORBattleTeam team, List<ZORBattleNote> arrived)
        {
            foreach (var note in team.Units)
                if (note.IsArrive)
                    arrived.Add(note);
        }
    }

    void ForgetArrivals()
    {
        arrivedPlayers.Clear();
        arrivedEnemies.Clear();
    }
}
