/*
 * Draws the player cards: ViewPlayerStatus ties one clip to a ModelPlayer, and
 * UI_OnlinePlayersInfo lays a set of them over a song. A card keeps only the ModelPlayer and looks
 * up the MetaPlayer whenever it needs it, so joining or leaving shows at its next refresh. The
 * card clip's frame is shared state: refresh moves it to and from frame 2 for an empty slot, while
 * showSeat switches the other cards between 1 and SEATED.
 */
namespace Qvx.Game;

/// <summary>The card of one slot: who plays there, and what they own.</summary>
public class ViewPlayerStatus : ViewBase
{
    /// <summary>
    /// SEAT_X and SEAT_Y are the middle of the hole measured from the card's own position, and
    /// SEAT_RADIUS is how near to it a hero counts as seated.
    /// </summary>
    const float DANCE = 3, SEAT_X = 137, SEAT_Y = 106, SEAT_RADIUS = 46;
    const int SEATED = 3;

    readonly ModelPlayer m_modelPlayer;
    readonly ViewPlayerName viewName;
    public readonly ViewBeatPointsBank viewBank;

    public ViewPlayerStatus(Actor pActor, DisplayObject? pVisual, ModelPlayer pModelPlayer) : base(pActor, pVisual)
    {
        m_modelPlayer = pModelPlayer;
        viewName = new ViewPlayerName(pActor, child("playerNameMc")) { modelPlayer = pModelPlayer };
        viewBank = new ViewBeatPointsBank(pActor, child("bpBankPlayerMc"));
        // The result is ignored here, as the bank has to be drawn once even if its value did not
        // change.
        setValueOfBank();
        viewBank.refresh();
        viewBank.quickShow();
        visualMc?.gotoAndStop(1);
    }

    /// <summary>On the clips "Player1StatusView" to "Player4StatusView" of a screen.</summary>
    internal static ViewPlayerStatus[] createAll(UIBase screen) =>
        [.. ModelPlayerEnum.ALL.toArray().Select(player => new ViewPlayerStatus(screen, screen.child($"Player{player.playerId}StatusView"), player))];

    internal static void refresh(ViewPlayerStatus[] cards, ModelPlayer modelPlayer) =>
        Array.Find(cards, card => card.m_modelPlayer.isEquals(modelPlayer))?.refresh();

    public MetaPlayer? getMetaPlayer() => PlayerManager.instance.getFromModel(m_modelPlayer);

    /// <summary>
    /// Online players are matched first and bring their own count, the local main player's comes
    /// from the saved profile, and anyone else, null included, has 0.
    /// </summary>
    public static int getValueBankFromPlayer(MetaPlayer? player) => player switch
    {
        { modelPlayerType: var type } when type.isOnline() => (int)player.onlinePlayerBp,
        not null when player.isLocalMainPlayer() => (int)MetaGameProgress.instance.metaPlayerProfile.bp,
        _ => 0,
    };

    /// <summary>
    /// True only if the value changed, which lets refresh leave the bank alone otherwise.
    /// </summary>
    public bool setValueOfBank()
    {
        var value = getValueBankFromPlayer(getMetaPlayer());
        if (viewBank.value == value) return false;
        viewBank.value = value;
        return true;
    }

    public override void refresh()
    {
        base.refresh();
        // the actor refreshes before the parts are there
        if (viewBank == null || getMetaPlayer() is not { } player) return;
        var isEmpty = player.modelPlayerType.isNone();
        viewName.name = isEmpty ? TextFactory.AUTO_WAITING_PLAYER.getText() : player.playerName;
        // Only frame 2 is taken back to 1, so a card that showSeat put on SEATED stays there
        // through a refresh.
        if (isEmpty) visualMc?.gotoAndStop(2);
        else if (visualMc is { currentFrame: 2 } card) card.gotoAndStop(1);
        // whoever leaves takes the coins along
        if (setValueOfBank())
        {
            viewBank.refresh();
            viewBank.quickShow();
        }
        (child("lookingMc") as MovieClip)?.gotoAndStop(m_modelPlayer.playerId);
        if (child("hostMc") is { } sign) sign.visible = !isEmpty && MultiplayerRoom.Instance?.roomState?.IsHostClientId(player.clientId) == true;
        viewName.refresh();
    }

    /// <summary>
    /// A slot without a MetaPlayer counts as empty too, because null != false is true.
    /// </summary>
    internal bool isEmpty => getMetaPlayer()?.modelPlayerType.isNone() != false;

    internal void showCode(string code)
    {
        if (visual?.getChildByName("codeTxt") is TextField field && field.text != code) field.text = code;
    }

    /// <summary>In the lobby whoever stands in the own hole fills it: so friends see who is ready, and nobody has to say it.</summary>
    public void showSeat()
    {
        if (visualMc is not { currentFrame: not 2 } card || actor is not { } screen) return;
        var frame = 1;
        if (Hero.getHeroFromModelPlayer(m_modelPlayer) is { } hero)
        {
            // Both distances run from the middle of the hole to the hero, in screen coordinates. A
            // hero 30 right and 30 below gives 900 + 900 = 1800, less than 46 * 46 = 2116, so
            // seated; 40 and 40 give 3200, so frame 1.
            float dx = hero.px - screen.px - card.x - SEAT_X, dy = hero.py - screen.py - card.y - SEAT_Y;
            if (dx * dx + dy * dy < SEAT_RADIUS * SEAT_RADIUS) frame = SEATED;
        }
        if (card.currentFrame != frame) card.gotoAndStop(frame);
    }

    public void animDance()
    {
        if (visual != null) EffectShakeRotateUI.addToActor(actor!, visual, DANCE);
    }
}

/// <summary>The four cards over a song, as long as a player asks for them.</summary>
public class UI_OnlinePlayersInfo : UIBase
{
    readonly LogicGotoFrame logicGoto;
    readonly ViewPlayerStatus[] cards;

    public UI_OnlinePlayersInfo() : base(ModelFlashAnimationEnum.UI_PLAYERSVIEW)
    {
        visual?.gotoAndStop(1);
        renderComponent!.animView.stop();
        // Frame 1 doubles as the hidden state: Hide goes there, and Show goes to the last frame.
        logicGoto = addComponent(new LogicGotoFrame(1, visual) { invisibleOnFirstFrame = true });
        cards = ViewPlayerStatus.createAll(this);
        if (visual != null) DefaultMainGame.UI_CONTAINER_ABOVE.addChild(visual);
    }

    public void RefreshPlayerView(ModelPlayer modelPlayer) => ViewPlayerStatus.refresh(cards, modelPlayer);

    /// <summary>
    /// The circle's code goes to the first empty card only, as it is overwritten right after; taken
    /// cards are passed over.
    /// </summary>
    public void Show()
    {
        logicGoto.setFrameToLast();
        var code = ActorMultiplayerLevelLogic.circle.code;
        foreach (var card in cards)
        {
            if (!card.isEmpty) continue;
            card.showCode(code);
            code = "";
        }
    }

    public void Hide() => logicGoto.frame = 1;
}
