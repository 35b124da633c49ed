namespace VEM.Equipment;

/// <summary>Which value the server prefers when it chooses equipment. The numbers are the protocol's.</summary>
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

    /// <summary>Chooses a priority or, if it is already chosen, removes the choice.</summary>
    public void Press(eCharaAutoPriority priority) => Priority = priority == Priority ? eCharaAutoPriority.NON : priority;

    /// <summary>Describes how the chosen value has changed.</summary>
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

/// <summary>Asks which value the automatic choice of equipment should prefer.</summary>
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
