namespace VEM.Story;

public enum StorySubPresenterType
{
    None,
    Top,
    Main,
    MainPartSelect,
    Event,
    Unit,
}
