namespace VEM.Character;

// The parts of the view that are used only while the player chooses a team: the cursor, the window's appearance and the limit of rentals.
partial class UnitListView
{
    /// <summary>The row with the cursor. Stores the row instead of its cell, because cells are reused while the list scrolls.</summary>
    IListItemModel? cursorRow;
    bool isCursorActive;

    [FromTemplate(Optional = true)]
    SceneObject? selectCursor;

    [FromTemplate(Optional = true)]
    Place? backGround;

    [FromTemplate(Optional = true)]
    Image? Window;

    [FromTemplate(Optional = true)]
    Sprite[] WindowSprites = [];

    [FromTemplate(Optional = true)]
    SceneObject? TabLimitRoot;

    [FromTemplate(Optional = true)]
    VEMTextLabel? TabLimitText;

    [FromTemplate(Optional = true)]
    SceneObject? tabUnlimitedRoot;

    /// <summary>
    /// Moves the cursor to the row with this index or, if there is none, to the first row with this id. Without such a row, the cursor is
    /// hidden.
    /// </summary>
    public void UpdateCursor(int charaId, int index)
    {
        cursorRow = rows?.ListItems.ElementAtOrDefault(index) ?? rows?.ListItems.Find(row => row.GetIdValue() == charaId);
        isCursorActive = true;
    }

    /// <summary>Returns the character or sister whose cell covers this point; null for none.</summary>
    public RosterEntry? RowAt(Vector2 point) =>
        list.Place.Covers(point) ? Cells.FirstOrDefault(cell => cell.Place.Covers(point))?.Shown : null;

    public void UpdateCursorActive(bool active) => isCursorActive = active;

    protected override void LateUpdate()
    {
        if (selectCursor is null)
            return;
        SceneObject? root = isCursorActive ? CursorRoot() : null;
        selectCursor.SetActive(root is not null);
        if (root is null || selectCursor.Parent == root)
            return;
        selectCursor.SetParent(root);
        selectCursor.Place.LocalPosition = new Vector3(root.Place.Rect.Center, 0);
    }

    SceneObject? CursorRoot()
    {
        foreach (SceneObject child in list.GetScrollRect().Content.Children)
        {
            if (child.ActiveSelf && child.Get<UnitListItemView>() is { Shown: not null } cell && cell.Shown == cursorRow)
                return cell.GetSelectCursorRoot();
        }
        return null;
    }

    /// <summary>Hides the cursor, and takes it out of its cell, which may be destroyed.</summary>
    void ForgetCursor()
    {
        cursorRow = null;
        selectCursor?.SetActive(false);
        selectCursor?.SetParent(Object);
    }

    public void SetBackgroundHeight(float height) => backGround?.Size = backGround.Size with { Y = height };

    public void ChengeWindowSprite(int index)
    {
        if (WindowSprites.ElementAtOrDefault(index) is { } frame)
            Window?.Sprite = frame;
    }

    public void SetEnableTabLimit(bool enable) => TabLimitRoot?.SetActive(enable);

    public void SetEnableUnlimitedRental(bool enable) => tabUnlimitedRoot?.SetActive(enable);

    public void SetRentalTabLimitText(int limit) => SetRentalTabLimitText($"残り{limit}回");

    public void SetRentalTabLimitText(string text) => TabLimitText?.SetText(text);
}
