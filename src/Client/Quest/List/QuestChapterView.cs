namespace VEM.Quest;

/// <summary>Shows one chapter. When the player swipes, the next or the previous chapter slides in and pushes it out.</summary>
[FromTemplate]
public sealed class QuestChapterView : Component, IDragBegin, IDrag
{
    /// <summary>How far a finger must move sideways to count as a swipe.</summary>
    const float Sensibility = 20;

    readonly Subject<int> onSwipe = new();
    bool hasSwiped;

    QuestChapterPageView page = null!;

    /// <summary>The page of the previous chapter, while it slides out.</summary>
    QuestChapterPageView leavingPage = null!;

    /// <summary>The animation of a change of chapters, with the clips "Next" and "Previous".</summary>
    TimelinePlayer turning = null!;

    VEMTextLabel chapterPageText = null!;
    CarouselIndicator pageMarkers = null!;

    /// <summary>Raised once for each swipe: with 1 for a swipe to the left, which leads to the next chapter, otherwise with -1.</summary>
    public Observable<int> OnSwipe => onSwipe;

    /// <param name="dir">1 if the chapter slides in as the next one, -1 as the previous one; 0 shows it without sliding.</param>
    public void UpdateChapter(QuestListChapterListEntity chapter, QuestSubListModel stages, int leader, int maxPage, int dir)
    {
        // Use the other page for the new chapter, so that the old one keeps its picture while it slides out.
        if (dir != 0)
            SwapPages();
        page.UpdateView(chapter, stages, leader);
        chapterPageText.SetText($"{chapter.quest_no} / {maxPage}");
        pageMarkers.CreateIndicator(maxPage, isNotDefaltSizeOver: false);
        pageMarkers.SetIndicator(chapter.quest_no - 1);
        if (dir == 0)
            turning.Stop();
        else
            turning.Play(dir > 0 ? "Next" : "Previous");
    }

    void SwapPages()
    {
        (SceneObject front, SceneObject back) = (page.Object.Parent!, leavingPage.Object.Parent!);
        (page, leavingPage) = (leavingPage, page);
        page.Object.SetParent(front);
        leavingPage.Object.SetParent(back);
    }

    void IDragBegin.OnDragBegin(PointerEvent pointer) => hasSwiped = false;

    void IDrag.OnDrag(PointerEvent pointer)
    {
        float way = pointer.PressPosition.X - pointer.Position.X;
        if (hasSwiped || Math.Abs(way) <= Sensibility)
            return;
        hasSwiped = true;
        onSwipe.OnNext(Math.Sign(way));
    }
}
