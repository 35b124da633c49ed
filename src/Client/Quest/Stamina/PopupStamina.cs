namespace VEM.Quest;

/// <summary>The items and stones with which the player can refill stamina.</summary>
public sealed class PopupStaminaModel(PopupLayer layer, bool autoHide) : PopupRecoveryModel(layer, PopupButtons.CrossAndClose, autoHide)
{
    /// <summary>The stamina before a refill.</summary>
    public int StaminaCount { get; private set; }
    public int PaidStoneCount { get; private set; }
    public int FreeStoneCount { get; private set; }
    public IStaminaRecoveryStoneCostDataModel StoneCostData { get; private set; } =
        new StaminaRecoveryStoneCostDataModel(new StoneCostDataEntity());

    public void InjectData(HomeStaminaDataRepository repository)
    {
        HomeStaminaDataResultEntity result = repository.result;
        StaminaCount = (RepositoryClient.Get(ApiName.Common) as CommonRepository)?.user_data.stamina ?? 0;
        PaidStoneCount = result.paid_stone_count;
        FreeStoneCount = result.free_stone_count;
        bool isFull = result.is_stamina_recovery_max == 1;
        Materials.SetListItems([.. result.mtrl_list.Select(way => new StaminaMaterialModel(way, isFull))]);
        StoneCostData = new StaminaRecoveryStoneCostDataModel(result.stone_cost_data);
    }

    /// <summary>Returns the item or the stones that the player has chosen, or else the first entry.</summary>
    public IStaminaMaterialModel? GetSelectedMaterial() => Materials.GetItem(SelectItemId) as IStaminaMaterialModel;
}

/// <summary>Lets the player choose how to refill stamina.</summary>
public sealed class PopupStaminaPresenter() : PopupRecoveryPresenter("Assets/Prefabs/Popup/Common/PopupDialogStaminaSelect.prefab");
