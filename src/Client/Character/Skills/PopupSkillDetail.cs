namespace VEM.Character;

/// <summary>Skills to read about. Of those that are given, only EX and special skills are shown.</summary>
public sealed class PopupSkillDetailModel(IEnumerable<SkillModel> skills, string closeSe = Se.Cancel) : ReadingPopupModel(closeSe)
{
    public IReadOnlyList<SkillModel> Skills { get; } = [.. skills.Where(skill => skill.Type is SkillKind.Ex or SkillKind.Sp)];
}

/// <summary>One block for each skill, side by side, in a window that is as large as they need.</summary>
[FromTemplate]
public sealed class PopupSkillDetailView : ScrollingPopupView
{
    [FromTemplate]
    Template itemBase = null!;

    HorizontalLayout itemRoot = null!;
    SceneObject noSkill = null!;

    /// <summary>Blocks that are wider together are drawn smaller.</summary>
    [FromTemplate]
    float widest;

    public override Task UpdateView(IModel model)
    {
        IReadOnlyList<SkillModel> skills = ((PopupSkillDetailModel)model).Skills;
        foreach ((int number, SkillModel skill) in skills.Index())
            itemBase.Instantiate<SkillBlockView>(itemRoot.Object).UpdateView(skill, number);
        noSkill.SetActive(skills.Count == 0);
        if (skills.Count > 0)
            FitWindow([.. itemRoot.Object.Children.Select(block => block.Place.Size)]);
        return base.UpdateView(model);
    }

    void FitWindow(Vector2[] blocks)
    {
        var whole = new Vector2(blocks.Sum(size => size.X + itemRoot.Spacing) - itemRoot.Spacing, blocks.Max(size => size.Y));
        float scale = Math.Min(1, widest / whole.X);
        window.Place.Size += whole * scale - itemRoot.Place.Size;
        itemRoot.Place.LocalScale = new Vector3(scale);
    }
}

/// <summary>Tells what EX skills do and cost.</summary>
public sealed class PopupSkillDetailPresenter()
    : PopupPresenterBase<PopupSkillDetailModel, PopupSkillDetailView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupSkillDetail.prefab");
