namespace VEM.Sound;

/// <summary>The sounds of the battle's buttons, and a shortcut for its other sounds.</summary>
public static class BattleSe
{
    public const string Decide = "SE_2112";
    public const string Select = "SE_2113";
    public const string Cancel = Se.BattleCancel;

    public static void Play(string cue) => GameUtility.PlaySe(cue);

    public static void Play(SoundData.BattleSe cue) => SoundManager.Existing?.PlaySe(cue);
}
