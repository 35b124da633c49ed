namespace VEM.Quest;

public enum ePopupStageDetailTab
{
    Enemy = 0,
    Rank = 1,
    FirstItem = 2,
    DropItem = 3,
}
