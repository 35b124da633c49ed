namespace VEM.Widgets;

// The marks and texts around the picture.
partial class CommonIconView
{
    SceneObject hasReceived = null!;

    [FromTemplate(Optional = true)]
    SceneObject? hasReceivedImage;

    VEMTextLabel countTitleText = null!;
    VEMTextLabel countText = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? contentCountTitleText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? contentCountText;

    SceneObject bossMark = null!;
    SceneObject newIcon = null!;
    SceneObject noticeIcon = null!;

    /// <summary>The place into which screens put a cursor.</summary>
    Place selectCursor = null!;

    [FromTemplate(Optional = true)]
    SpriteView? roleType;

    [FromTemplate(Optional = true)]
    Sprite[] roleSpriteList = [];

    [FromTemplate(Optional = true)]
    SpriteView? campView;

    [FromTemplate(Optional = true)]
    Sprite[] campSpriteList = [];

    [FromTemplate(Optional = true)]
    SceneObject? dropUpIcon;

    [FromTemplate(Optional = true)]
    SpriteView? coreLvIcon;

    /// <summary>The icons of the core levels, from level 1.</summary>
    [FromTemplate(Optional = true)]
    Sprite[] coreLvIcons = [];

    [FromTemplate(Optional = true)]
    SceneObject? rentalMark;

    [FromTemplate(Optional = true)]
    SceneObject? rentalLimitBase;

    [FromTemplate(Optional = true)]
    VEMTextLabel? rentalLimit;

    [FromTemplate(Optional = true)]
    SceneObject? remainingTimeBase;

    [FromTemplate(Optional = true)]
    VEMTextLabel? remainingTimeText;

    [FromTemplate(Optional = true)]
    SceneObject? addIcon;

    public void UpdateHasReceived(bool received) => hasReceived.SetActive(received);

    public void UpdateHasReceivedImage(bool received) => hasReceivedImage?.SetActive(received);

    public void UpdateBossMark(bool isBoss) => bossMark.SetActive(isBoss);

    public void UpdateNewBadge(bool _isNew) => newIcon.SetActive(_isNew);

    public void UpdateNoticeBadge(bool _notice) => noticeIcon.SetActive(_notice);

    public void SetEnableAddIcon(bool _enable) => addIcon?.SetActive(_enable);

    public void UpdateEventItemUp(int isUp) => dropUpIcon?.SetActive(isUp > 0);

    public Place GetSelectCursorRoot() => selectCursor;

    /// <summary>Shows the icon of a role. It is hidden for an id below 1, and doesn't change for a role without a picture.</summary>
    public void UpdateRoleImage(int roleId)
    {
        if (roleId < 1 || roleId < roleSpriteList.Length)
            ShowMark(roleType, roleSpriteList, roleId);
    }

    public void UpdateCampImage(int id) => ShowMark(campView, campSpriteList, id);

    public void UpdateCoreLvIcon(int level) => ShowMark(coreLvIcon, coreLvIcons, level, level - 1);

    static void ShowMark(SpriteView? mark, Sprite[] sprites, int value) => ShowMark(mark, sprites, value, value);

    static void ShowMark(SpriteView? mark, Sprite[] sprites, int value, int index)
    {
        bool isThere = value >= 1 && index < sprites.Length;
        if (isThere)
            mark?.SetSprite(sprites[index]);
        mark?.Object.SetActive(isThere);
    }

    public virtual void UpdateCountTitleText(string? title) => countTitleText.SetTextOrHide(title);

    public virtual void UpdateCountText(string? text) => countText.SetTextOrHide(text);

    public void UpdateCountTextColor(SKColor color) => countText.SetColor(color);

    public void SetActiveContentCountTitleText(bool isActive) => contentCountTitleText?.Object.SetActive(isActive);

    /// <summary>Shows the count of an item, or the level of a character, a sister or a piece of equipment.</summary>
    /// <param name="type">An <see cref="ItemType"/>. For any other value nothing is shown.</param>
    public virtual void UpdateCountText(int type, string? text)
    {
        foreach (VEMTextLabel? label in new[] { countText, countTitleText, contentCountText, contentCountTitleText })
            label?.Object.SetActive(false);
        switch ((ItemType)type)
        {
            case ItemType.Item:
                countText.SetTextOrHide(string.IsNullOrEmpty(text) ? "" : $"<size=70%>×</size>{text}");
                break;
            case ItemType.Equip:
                contentCountTitleText?.SetText("LV");
                ShowLevel(text);
                break;
            case ItemType.Chara or ItemType.Sister:
                ShowLevel(text);
                break;
        }
    }

    void ShowLevel(string? text)
    {
        contentCountTitleText?.Object.SetActive(true);
        contentCountText?.SetText(text ?? "");
        contentCountText?.Object.SetActive(true);
    }

    public void SetRentalMarkEnable(bool _enable) => rentalMark?.SetActive(_enable);

    /// <summary>Shows how long the character is still lent. Without a text the label is hidden.</summary>
    public void SetRentalLimitText(string? _limit)
    {
        rentalLimitBase?.SetActive(!string.IsNullOrEmpty(_limit));
        rentalLimit?.SetText(_limit ?? "");
    }

    /// <param name="_limit">The number of days; 0 hides the label.</param>
    public void SetRentalLimitText(int _limit)
    {
        rentalLimitBase?.SetActive(_limit > 0);
        rentalLimit?.SetText($"あと{_limit}日");
    }

    public void UpdateRemainingTime(string? _remainingTime)
    {
        remainingTimeBase?.SetActive(!string.IsNullOrEmpty(_remainingTime));
        remainingTimeText?.SetText(_remainingTime ?? "");
    }
}
