namespace VEM.Rewards;

/// <summary>A row of stars, filled up to the rarity.</summary>
[FromTemplate]
public sealed class RarityView : Component
{
    /// <summary>The empty star and the filled one.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    Image[] renders = [];

    /// <param name="isForceActive">Whether to show the row even if no star is filled.</param>
    public void UpdateRarity(int rarity, int maxRarity, bool isForceActive)
    {
        Object.SetActive(rarity >= 1 || isForceActive);
        if (!Object.ActiveSelf)
            return;
        for (int i = 0; i < renders.Length; i++)
        {
            renders[i].Sprite = srcs[i < rarity ? 1 : 0];
            renders[i].Object.SetActive(i < maxRarity);
        }
    }

    public Place GetRenderTransform(int index) => renders[index].Place;
}
