namespace VEM.Equipment;

/// <summary>What the server is to look for in a piece. The numbers are the protocol's.</summary>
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

    /// <summary>What has become of the chosen figure.</summary>
    public string Describe(StatusModel before, StatusModel after)
    {
        (string name, TeamStatusType figure) = Priority switch
        {
            eCharaAutoPriority.HP => ("HP", TeamStatusType.Hp),
            eCharaAutoPriority.ATK => ("ATK", TeamStatusType.Attack),
            eCharaAutoPriority.EX => ("EX上昇", TeamStatusType.RecoverEx),
            _ => ("行動CT", TeamStatusType.Wait),
        };
        return $"{name}　{StatusChange.Text(figure, before, after)}";
    }
}

/// <summary>Asks by what a character is to be dressed automatically.</summary>
public sealed class PopupCharaDetailAutoEquipPresenter()
    : PopupPresenterBase<PopupCharaDetailAutoEquipModel, PopupCharaAutoEquipView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupCharaAutoEquip.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailAutoEquipModel model, PopupCharaAutoEquipView view)
    {
        view.UpdateSelect(model.Priority);
        On(view.OnClickPriority, Choose, Se.Select);
        return Task.CompletedTask;

        void Choose(eCharaAutoPriority priority)
        {
            model.Press(priority);
            view.UpdateSelect(model.Priority);
        }
    }
}
