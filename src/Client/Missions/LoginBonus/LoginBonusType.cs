namespace VEM.Missions;

/// <summary>The kinds of login bonuses; each is shown on a board of its own or on that of the events.</summary>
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
