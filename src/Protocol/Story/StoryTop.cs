/*
 * Answers with one badge value each for the main, character and event stories.
 */
namespace VEM.Network.Domain;

public class StoryTopRepository : IResult
{
    public StoryTopEntity result = new();
}

/// <summary>The badges on the buttons.</summary>
public class StoryTopEntity
{
    public int main_story_batch;
    public int chara_story_batch;
    public int event_story_batch;
}
