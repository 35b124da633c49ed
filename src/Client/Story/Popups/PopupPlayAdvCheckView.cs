namespace VEM.Story;

public sealed class PopupPlayAdvCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel title = null!;

    [FromTemplate]
    StoryDetailSubListItem episode = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupPlayAdvCheckModel)model;
        title.SetText(question.Title);
        episode.UpdateView(question.Episode);
        return base.UpdateView(model);
    }
}
