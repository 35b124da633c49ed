namespace VEM.Quest;

/// <summary>The chapter that is shown. A swipe asks for another one, which pushes this one out of the frame.</summary>
[FromTemplate]
public sealed class QuestChapterView : Component, IDragBegin, IDrag
{
    /// <summary>How far a finger goes sideways before it counts as a swipe.</summary>
    const float Sensibility = 20;

    readonly Subject<int> onSwipe = new();
    bool hasSwiped;

    QuestChapterPageView page = null!;

    /// <summary>The chapter before, while it leaves.</summary>
    QuestChapterPageView leavingPage = null!;

    /// <summary>Has the clips "Next" and "Previous".</summary>
    TimelinePlayer turning = null!;

    VEMTextLabel chapterPageText = null!;
    CarouselIndicator pageMarkers = null!;

    /// <summary>Once for each swipe: 1 when it goes to the left, where the next chapter comes from the right; otherwise -1.</summary>
    public Observable<int> OnSwipe => onSwipe;

    /// <param name="dir">1 or -1 lets it slide in as the next or the previous one; 0 shows it at once.</param>
    public void UpdateChapter(QuestListChapterListEntity chapter, QuestSubListModel stages, int leader, int maxPage, int dir)
    {
        // Each page keeps its picture, so the one that leaves does so without a blink.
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
