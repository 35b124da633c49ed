namespace VEM.Missions;

/// <summary>
/// The kinds of login bonuses. The ordinary one and the countdown have boards of their own, and all others use the board of events.
/// </summary>
public enum LoginBonusType
{
    None = 0,
    Nomal = 1,
    Event = 2,
    Comeback = 3,
    Countdown = 4,
    NewComeback = 5,
    NewUser = 6,
}
