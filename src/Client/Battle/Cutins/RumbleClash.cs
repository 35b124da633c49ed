using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The cut-in of a rumble. Both teams run into each other, until the stronger one pushes the other off the screen.</summary>
[FromTemplate]
public sealed class RumbleClash : Cutin
{
    RumbleSide player = null!;
    RumbleSide enemy = null!;

    Rumble rumble = null!;

    /// <param name="onAnnounced">Called when the word "RUMBLE" is visible.</param>
    public Task Show(Rumble rumble, BattleCutins cutins, Action onAnnounced)
    {
        this.rumble = rumble;
        player.Show(rumble.Players, rumble.PlayerAttack, cutins);
        enemy.Show(rumble.Enemies, rumble.EnemyAttack, cutins);
        return Show(rumble.IsPlayerWin ? "PlayerWin" : "EnemyWin", onInterrupt: onAnnounced);
    }

    public void Decide()
    {
        (rumble.IsPlayerWin ? enemy : player).Lose();
        BattleSounds.Say(rumble.Speaker, (int)rumble.ResultVoice);
    }
}
