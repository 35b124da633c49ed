namespace VEM.Widgets;

/// <summary>
/// The icon of an item, a character, a piece of equipment, a sister or a reward, with all marks that it can have. Parts that the template
/// omits are ignored.
/// </summary>
[FromTemplate]
public partial class CommonIconView : Component
{
    protected IconView icon = null!;

    [FromTemplate]
    public AttributeView attribute { get; private set; } = null!;

    protected AttributeView equiptype = null!;
    protected RarityView rarity = null!;
    SpriteView condition = null!;

    [FromTemplate(Optional = true)]
    SpriteView? condition2;

    public virtual Observable<CustomEventData> OnDown => icon.OnDown.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnUp => icon.OnUp.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnClick => icon.OnClick.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnHold => icon.OnHold.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnEnter => icon.OnEnter.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnExit => icon.OnExit.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnDragBegin => icon.OnDragBegin.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnDragEnd => icon.OnDragEnd.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnDrag => icon.OnDrag.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnHold_S => icon.OnHold_S.TakeUntil(Gone);

    /// <summary>Sets which touches the icon reports. Only the first call has an effect.</summary>
    public void Initialize(params CustomeEventType[] events) => icon.Initialize(events);

    public virtual void UpdateInteractable(bool interactable) => icon.UpdateInteractable(interactable);

    /// <summary>Loads and shows a picture. The background and the data of touch events change immediately.</summary>
    /// <param name="type">The kind of thing that is shown. Touch events report it.</param>
    /// <param name="isCommon">Whether to use the background for things without a rarity.</param>
    public virtual Task UpdateIcon(string? path, int id, int type, int rarity, bool isCommon)
    {
        icon.UpdateBg(rarity, isCommon);
        icon.UpdateEventData(id, type);
        return icon.UpdateIcon(path);
    }

    /// <summary>Shows a reward with its stars, marks and count.</summary>
    /// <param name="id">The id that touch events report, such as the reward's index.</param>
    public Task UpdateReward(RewardDetail reward, int id)
    {
        bool hasStars = reward.Type is RewardType.Chara or RewardType.Equip;
        UpdateRarity(hasStars ? reward.Rarity : 0, hasStars ? (ItemType)reward.Type : ItemType.Item);
        UpdateAttribute(reward.AttrType);
        UpdateRoleImage(reward.Role);
        UpdateEquipType(reward.EquipData?.equip_part ?? 0, reward.EquipData?.equip_type ?? 0);
        // Hide a count of 1 if there are stars, because it would cover them.
        UpdateCountText(reward.Count > (hasStars ? 1 : 0) ? $"{reward.Count}" : "");
        return UpdateIcon(reward.GetPath(), id, (int)reward.Type, reward.Rarity, isCommon: false);
    }

    /// <summary>
    /// Shows a reward as <see cref="UpdateReward"/> does, but with the count as "×3". A count of 1 is hidden if there are stars, because it
    /// would cover them.
    /// </summary>
    public Task UpdateCountedReward(RewardDetail reward, int id)
    {
        Task shown = UpdateReward(reward, id);
        bool hasStars = reward.Type is RewardType.Chara or RewardType.Equip;
        UpdateCountText((int)ItemType.Item, hasStars && reward.Count == 1 ? "" : $"{reward.Count}");
        return shown;
    }

    public void UpdateAttribute(int attribute) => this.attribute.UpdateAttribute(attribute);

    /// <param name="type">The slot in which the equipment is worn.</param>
    /// <param name="_type">The kind of equipment within that slot.</param>
    public void UpdateEquipType(int type, int _type) => equiptype.UpdateEquipAttribute(type, _type);

    public void UpdateRarity(int rarity, int maxRarity) => this.rarity.UpdateRarity(rarity, maxRarity, isForceActive: false);

    /// <summary>Shows the stars, out of the highest number for this kind of thing.</summary>
    public void UpdateRarity(int rarity, ItemType _type) =>
        UpdateRarity(
            rarity,
            _type switch
            {
                ItemType.Item or ItemType.Sister => 0,
                ItemType.Chara => 5,
                ItemType.Equip => 3,
                _ => throw new ArgumentOutOfRangeException(nameof(_type), _type, "It has no stars."),
            }
        );

    public Task UpdateCondition(string? path) => ShowCondition(condition, path);

    public Task UpdateCondition2(string? path) => condition2 is null ? Task.CompletedTask : ShowCondition(condition2, path);

    static Task ShowCondition(SpriteView view, string? path)
    {
        if (string.IsNullOrEmpty(path))
            view.UpdateToBlank();
        return view.UpdateRender(path);
    }

    /// <summary>Clears the icon, so that it looks like an empty slot. Marks that only screens set, such as "new", don't change.</summary>
    public virtual void UpdateToBlank()
    {
        icon.UpdateToBlank();
        icon.UpdateEventData(0, 0);
        UpdateAttribute(0);
        UpdateRoleImage(0);
        UpdateRarity(0, 0);
        condition.UpdateToBlank();
        condition2?.UpdateToBlank();
        UpdateCountText("");
        contentCountText?.Object.SetActive(false);
        SetActiveContentCountTitleText(false);
        UpdateEquipType(0, 0);
        UpdateCoreLvIcon(0);
        UpdateCampImage(0);
    }
}
