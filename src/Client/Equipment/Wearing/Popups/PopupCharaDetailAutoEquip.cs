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

    /// <summary>Describes how the chosen value has changed, and which others have become worse.</summary>
    public string Describe(StatusModel before, StatusModel after)
    {
        (string Name, TeamStatusType Type, long Gain)[] values =
        [
            // These four are in the order of the priorities.
            ("HP", TeamStatusType.Hp, after.Hp - before.Hp),
            ("ATK", TeamStatusType.Attack, after.Attack - before.Attack),
            ("EX上昇", TeamStatusType.RecoverEx, after.RecoverEx - before.RecoverEx),
            ("行動CT", TeamStatusType.Wait, before.MinWait + before.MaxWait - after.MinWait - after.MaxWait),
            ("初期EX", TeamStatusType.Ex, after.InitExGauge - before.InitExGauge),
            ("クリティカル", TeamStatusType.Critical, after.Critical - before.Critical),
        ];
        var chosen = values[Priority - eCharaAutoPriority.HP];
        return string.Join(
            '\n',
            values
                .Where(value => value != chosen && value.Gain < 0)
                .Prepend(chosen)
                .Select(value => $"{value.Name}　{StatusChange.Text(value.Type, before, after)}")
        );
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
