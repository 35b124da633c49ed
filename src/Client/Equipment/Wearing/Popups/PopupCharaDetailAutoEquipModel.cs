namespace VEM.Equipment;

/// <summary>What the server is to look for in a piece. The numbers are the wire's.</summary>
public enum eCharaAutoPriority
{
    NON = 0,
    HP = 1,
    ATK = 2,
    EX = 3,
    CT = 4,
}

public sealed class PopupCharaDetailAutoEquipModel : PopupQuestionModel
{
    public eCharaAutoPriority Priority { get; private set; }

    /// <summary>The chosen one, pressed again, is chosen no more.</summary>
    public void Press(eCharaAutoPriority priority) => Priority = priority == Priority ? eCharaAutoPriority.NON : priority;
}
