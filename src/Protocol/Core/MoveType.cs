/*
 * Fixes each screen's number explicitly; 1 to 6 mean the same screens as in BgEntity.screen_type.
 */
namespace VEM.Network.Domain;

/// <summary>The screens to which the server's links lead.</summary>
public enum MoveType
{
    None = 0,
    Quest = 1,
    Gacha = 2,
    Home = 3,
    Preaparation = 4,
    /// <summary>
    /// Both names are 4, so a switch can't have a case for each.
    /// </summary>
    Preparation = Preaparation,
    Story = 5,
    Shop = 6,
    Patrol = 7,
    Camp = 8,
    Practice = 9,
    CharaList = 10,
    Equip = 11,
    Fines = 12,
    Tower = Fines,
    Purchase = 13,
    Exchange = 14,
    QuestTop = 15,
    Friend = 16,
    Mission = 17,
    SeasonPass = 18,
    Questionnaire = 19,
    Event = 99,
}
